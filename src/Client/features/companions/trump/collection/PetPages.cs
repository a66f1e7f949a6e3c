using System.Globalization;

namespace com.game.module.Trump;

[InTemplate(TrumpView.Template, "trump/trumpinfo")]
public sealed partial class TrumpNewInfoView : InfoPage<TrumpNewInfoView>
{
    private const byte FirstLook = 1;

    [Child("skill/Grid/item")] private Button talent;
    [Child("skillnormal/Grid/item2")] private Button firstSkill;
    [Child("skillnormal/Grid/item1")] private Button secondSkill;

    public override int panelID => UIGuideConst.UI_TRUMP_LIST_VIEW;

    protected override ICollectionList List => TrumpNewListView.Instance;
    protected override (string Make, string Seek) Captions => ("TrumpNewInfoView_600", "TrumpNewInfoView_300");

    public bool IsGoOutTrump(uint id) => LingBaoGroupMode.Instance.IsOut(id);

    public void OnSkillClick(uint skillID, bool isNormal) => TrumpSkillTipsView.Instance.OpenView(skillID, isNormal);

    protected override void Show(Collectible one)
    {
        base.Show(one);
        var row = ((PetData)one).Row;
        ShowSkill(talent, row.talent_skill, isNormal: false);
        ShowSkill(firstSkill, row.normal_skill.ElementAtOrDefault(0), isNormal: true);
        ShowSkill(secondSkill, row.normal_skill.ElementAtOrDefault(1), isNormal: true);
    }

    protected override void LoadMode(ModelStage stage, Collectible one) => PetData.Stage(stage, one.Id, 0);

    protected override void Make(Collectible one)
    {
        if (TrumpNewListView.Instance.isInit && one.CanMake) TrumpControl.Instance.Send_38_2(one.Id);
    }

    protected override void OfferUse(Collectible one)
    {
        if (IsGoOutTrump(one.Id)) Offer("TrumpNewInfoView_100", static () => LingBaoGroupControl.Instance.RequestActive(0, 0));
        else Offer("TrumpNewInfoView_200", () => LingBaoGroupControl.Instance.RequestActive(one.Id, FirstLook));
    }

    private void ShowSkill(Button button, uint id, bool isNormal)
    {
        var skill = id == 0 ? null : BaseDataMgr.instance.GetSysSkillBaseVo(id);
        button.SetActive(skill != null);
        button.FindInChild<Sprite>("icon")!.SpriteName = $"{skill?.icon}";
        button.onClick = _ => OnSkillClick(id, isNormal);
    }
}

[InTemplate(TrumpView.Template, "trump/trumpevolve")]
public sealed class TrumpNewEvolveView : EvolvePage<TrumpNewEvolveView>
{
    public const int TRUMP_STAR_MAX = Collectible.TopStar;

    public override int panelID => UIGuideConst.UI_TRUMP_EVOLVE;

    protected override ICollectionList List => TrumpNewListView.Instance;

    protected override EvolveTerms Terms { get; } = new(GoodsConst.TRUMP_REPLACE, ConfirmCommands.TRUMP_EVOLVE,
        BonusNow: "TrumpNewEvolveView_300", BonusNext: "TrumpNewEvolveView_100", AtTheTop: "TrumpNewEvolveView_600", NoAid: "TrumpNewEvolveView_700");

    protected override string UnownedValue(float value) => value.ToString(CultureInfo.InvariantCulture);

    protected override string RateText(Collectible one, StarStep step) => Word("TrumpNewEvolveView_200", VoUtils.GetAttrPercent((ulong)step.Rate));
}

[InTemplate(TrumpView.Template, "trump/trumptrain")]
public sealed class TrumpNewTrainView : TrainPage<TrumpNewTrainView>
{
    public override int panelID => UIGuideConst.UI_TRUMP_TRAIN;

    protected override ICollectionList List => TrumpNewListView.Instance;

    protected override TrainWords Words { get; } = new(Full: "TrumpNewTrainView_500", RunEnds: "TrumpNewTrainView_600", Discard: "TrumpNewTrainView_100",
        Command: "TrumpNewTrainView_200", Yes: "TrumpNewTrainView_300", No: "TrumpNewTrainView_400", StopRun: "TrumpNewTrainView_700", StartRun: "TrumpNewTrainView_800");

    /// <summary>A run that this begins ends at its first step.</summary>
    protected override void RefuseFull()
    {
        base.RefuseFull();
        SetAuto(!isAuto);
    }
}
