using static com.game.consts.UIGuideConst;

namespace com.game.module.Practice;

public enum PracticeViewType { Medicine = 1, Contract, MagicLoop }

/// <summary>One window for three ways of growing: contracts, medicine and the magic loop.</summary>
public sealed partial class PracticeMainView : WindowView<PracticeMainView>
{
    public const string Template = "UI/PrimordialSpirit/PrimordialSpiritView.assetbundle";

    [Child("title")] private Label txtTitle;
    [Child] private Button rules;
    [Child] private Grid function;
    [Child("function/ckb_medicine")] private Toggle chkMedicine;
    [Child("function/ckb_contract")] private Toggle ckb_contract;
    [Child("function/ckb_MagicLoop")] private Toggle ckb_MagicLoop;
    private TabHost tabs = null!;

    public override string url => Template;
    public override int panelID => UI_Contract;

    public PracticeViewType currentClickNavID { get; private set; } = PracticeViewType.Contract;

    public void OpenView(PracticeViewType viewType)
    {
        currentClickNavID = viewType;
        OpenView();
    }

    protected override void Init()
    {
        tabs = new(WhileOpen, txtTitle,
            Hosting<MedicineView>(PracticeViewType.Medicine, chkMedicine, "Medicine",
                "PracticeMainView_200", UI_GUIDE_MEDICINE, static () => MedicineMode.Instance.ShowTips),
            Hosting<ContractView>(PracticeViewType.Contract, ckb_contract, "ContractView",
                "PracticeMainView_500", UI_Contract, static () => ContractMode.Instance.ShowTips),
            Hosting<MagicLoopView>(PracticeViewType.MagicLoop, ckb_MagicLoop, "MagicLoopView",
                "PracticeMainView_600", UI_MAGIC_LOOP, static () => MagicLoopMode.Instance.ShowTips));
        rules.Object.SetActive(false);
        function.Reposition();
    }

    protected override void HandleAfterOpenView() => tabs.Show(currentClickNavID - PracticeViewType.Medicine);

    [Guide(UI_GUIDE_MEDICINE), Guide(UI_Contract), Guide(UI_MAGIC_LOOP)]
    private static void Lead(int guide, object? _) =>
        Instance.OpenView(guide switch { UI_Contract => PracticeViewType.Contract, UI_MAGIC_LOOP => PracticeViewType.MagicLoop, _ => PracticeViewType.Medicine });

    [Guide(UI_GUIDE_MEDICINE_1), Guide(UI_GUIDE_MEDICINE_2), Guide(UI_GUIDE_MEDICINE_3), Guide(UI_GUIDE_MEDICINE_4), Guide(UI_GUIDE_MEDICINE_5)]
    [Guide(UI_GUIDE_MEDICINE_6), Guide(UI_GUIDE_MEDICINE_7)]
    private static void LeadToKind(int guide, object? _)
    {
        MedicineView.Instance.setSelectedType((byte)(guide - UI_GUIDE_MEDICINE_1));
        Instance.OpenView(PracticeViewType.Medicine);
    }

    private Tab Hosting<V>(PracticeViewType type, Toggle toggle, string child, string title, int feature, Func<bool> dot) where V : BaseView<V>, new()
    {
        toggle.Object.SetActive(GameConfig.isFuncOpen(feature));
        return new(toggle, TabPage.Of<V>(FindChild(child)!, view =>
        {
            currentClickNavID = type;
            rules.Object.SetActive(type != PracticeViewType.MagicLoop);
            rules.onClick = _ => RulesView.instance.ShowWindow(feature);
            view.OpenView();
            var waiting = updateCallback;
            updateCallback = null;
            waiting?.Invoke();
        }), title) { Gate = feature, Dot = dot };
    }
}
