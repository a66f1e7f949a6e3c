namespace com.game.module.Adventure;

/// <summary>One stage's opponent, to be fought or swept aside.</summary>
[InTemplate(AdventureView.Template, "InfoView")]
public sealed partial class AdventureInfoView : BaseView<AdventureInfoView>
{
    private const int TreasureSlots = 4;
    private const byte ThisStage = 0, AllStages = 1;

    [Child] private Button btn_fight;
    [Child] private Sprite head;
    [Child("name")] private Label opponent;
    [Child] private Label lv, reborn, guild, noTreasure;
    [Child] private SceneObject rebornCaption;
    [Child("treasures/slot{0}", TreasureSlots)] private SceneObject[] treasures;
    [Child("sweep")] private SceneObject sweep;
    [Child("sweep/btn_one")] private Button btn_one;
    [Child("sweep/btn_all")] private Button btn_all;
    [Child("sweep/one")] private Label costOfOne;
    [Child("sweep/all")] private Label costOfAll;

    public override ViewLayer layerType => ViewLayer.NoneLayer;
    public override bool IsShowMoney => true;

    public PAdventureInfo? PAdventureInfo { get; set; }

    /// <summary>The stage's place in the chain, from 1.</summary>
    public int CurIndex { get; set; }

    private static AdventureMode Mode => AdventureMode.Instance;

    protected override void Init()
    {
        foreach (var slot in treasures) slot.GetOrAdd<TrumpContainer>().initContainer(0);
        btn_fight.onClick = _ => OpenFire();
        btn_one.onClick = _ => Sweep(ThisStage);
        btn_all.onClick = _ => Sweep(AllStages);
    }

    protected override void Fill()
    {
        btn_one.isEnabled = btn_all.isEnabled = Mode.CanMopUp;
        costOfOne.Text = $"{TokensFor(ThisStage)}";
        costOfAll.Text = $"{TokensFor(AllStages)}";
        if (PAdventureInfo is { } stage) Fill(stage);
    }

    private void Fill(PAdventureInfo stage)
    {
        if (string.IsNullOrEmpty(stage.name)) stage.name = ArenaMode.Instance.GetChallengerName(stage.sex, 0, "");
        opponent.Text = $"{Label.Verbatim(stage.name)}  ({CurIndex}/{AdventureMode.Stages})";
        var (rebirths, inThisLife) = VoUtils.GetLevelString(stage.level, true);
        reborn.Text = rebirths;
        lv.Text = inThisLife ?? "";
        head.SpriteName = $"{stage.job}1";
        rebornCaption.SetActive(rebirths != "");
        guild.Text = $"{Word("AdventureInfoView_100")} {(string.IsNullOrEmpty(stage.guildName) ? Word("AdventureInfoView_200") : Label.Verbatim(stage.guildName))}";
        btn_fight.SetActive(stage.status == AdventureMode.Open);
        sweep.SetActive(stage.status == AdventureMode.Open);
        noTreasure.Text = stage.trumps.Count == 0 ? Word("AdventureInfoView_400") : "";
        foreach (var (index, slot) in treasures.Index())
        {
            slot.SetActive(stage.trumps.Count > 0);
            var treasure = stage.trumps.ElementAtOrDefault(index) is { } kind ? TrumpLogic.CreateTrumpVo(kind.trumpId, kind.grade, 0, 0) : null;
            slot.Get<TrumpContainer>()!.setTrumpVO(treasure, true);
        }
    }

    private void OpenFire() => MapMode.LeaveFor(Fight);

    private void Fight()
    {
        if (PAdventureInfo is not { } stage) return;
        if (Mode.RemainTime == 0) MessageManager.Show(Word("AdventureInfoView_300"));
        else TrumpListView.Instance.OpenToSelectPet(TRUMP_GROUP_TYPE.DOU_ZHAN_FA_CHANG, () => Mode.ApplyAdventureDo((int)stage.adventureId));
        CloseView();
    }

    private int TokensFor(byte type) => (type == AllStages ? AdventureMode.Stages + 1 - CurIndex : 1) * (int)DungeonTree.Price(PriceConst.AdventureTokens);

    private void Sweep(byte type) => Brooms.Spend(TokensFor(type), () => Mode.Sweep(type), ConfirmCommands.ADVENTURE_DAMIN_SD);
}
