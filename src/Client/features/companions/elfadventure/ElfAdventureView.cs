namespace com.game.module.ElfAdventure;

/// <summary>The adventures' window. Its three pages are open together, so that each hears the replies; the tabs only uncover one.</summary>
public sealed partial class ElfAdventureView : WindowView<ElfAdventureView>
{
    public const string Template = "UI/ElfAdventure/ElfAdventureView.assetbundle";

    [Child("left/ckb_tx")] private Toggle ckb_tx;
    [Child("left/ckb_get")] private Toggle ckb_get;
    [Child("left/ckb_up")] private Toggle ckb_up;
    [Child] private SceneObject explore, plunder, equipment;

    private TabHost tabs = null!;

    public override string url => Template;
    public override ViewType viewType => ViewType.CityView;
    public override int panelID => UIGuideConst.UI_ELFADVENTURE;

    public void Updatehhhd() => tabs.RefreshDots();

    [Guide(UIGuideConst.UI_ELFADVENTURE)]
    private static void OpenInCamp()
    {
        if (MeVo.instance.campGroup == 0) MessageManager.Show(Word("CampMode_300"));
        else Instance.OpenView();
    }

    protected override void Init()
    {
        Open<ElfAdventureExplore>(explore);
        Open<ElfAdventurePlunder>(plunder);
        Open<ElfAdventureEquipment>(equipment);
        tabs = new(WhileOpen, null,
            new(ckb_tx, TabPage.Of(explore)) { Dot = static () => ElfAdventureMode.Instance.ShowTaskTips },
            new(ckb_get, TabPage.Of(plunder)) { Dot = static () => ElfAdventureMode.Instance.ShowRobTaskTips },
            new(ckb_up, TabPage.Of(equipment)));
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(ElfAdventureMode.Instance, (_, _, _) => Updatehhhd());
        tabs.Show(ckb_tx);
        var control = ElfAdventureControl.Instance;
        control.GetAdventureLvl();
        control.GetAdventureTask();
        control.GetRobTask();
        control.UsedElf();
    }

    protected override void HandleBeforeCloseView()
    {
        ElfAdventureExplore.Existing?.CloseView();
        ElfAdventurePlunder.Existing?.CloseView();
        ElfAdventureEquipment.Existing?.CloseView();
    }

    private static void Open<V>(SceneObject root) where V : BaseView<V>, new()
    {
        BaseView<V>.Instance.HostIn(root);
        BaseView<V>.Instance.OpenView();
    }
}
