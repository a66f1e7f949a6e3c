namespace com.game.module.Arena;

/// <summary>The player's place on the ladder, and the three whom it may challenge.</summary>
[InTemplate(ArenaView.Template, "ArenaMainView")]
public sealed partial class ArenaMainView : BaseView<ArenaMainView>
{
    private const int Slots = 3, DefenceSlots = 4;
    private const float RereadSeconds = 2;

    [Child("me/head")] private Sprite myHead;
    [Child("me/name")] private Label myName;
    [Child("me/level")] private Label myLevel;
    [Child("me/fight")] private Label myFight;
    [Child("me/rank")] private Label myRank;
    [Child("me/best")] private SceneObject bestMark;
    [Child("me/award")] private Label dailyAward;
    [Child("Heroes")] private SceneObject heroes;
    [Child] private SceneObject nobody, challenges;
    [Child("defence")] private SceneObject guard;
    [Child("defence/slot{0}", DefenceSlots)] private SceneObject[] defence;
    [Child("defence/fight")] private Label defenceFight;
    [Child("skip")] private Toggle isSkipToggle;
    [Child] private Button btn_back, btn_rank, btn_record, btn_exchange;
    [Child("btn_record/hhhd")] private SceneObject recordDot;

    private SceneObject[] HeroParents = [];
    private TrumpContainer[] DefTrumpObjs = [];

    public override ViewLayer layerType => ViewLayer.NoneLayer;

    private static ArenaMode Mode => ArenaMode.Instance;
    private static ArenaVo Mine => Mode.myArenaVo;

    /// <summary>In the figures of the ladder's font, with its closing mark.</summary>
    public static string RankSymbols(uint rank) => string.Concat($"{rank}".Select(static digit => $"j_{digit}")) + "j_d";

    protected override void Init()
    {
        nobody.SetActive(false);
        isSkipToggle.Value = ArenaMode.SkipsFights;
        isSkipToggle.OnChange.Add(() => ArenaMode.SkipsFights = isSkipToggle.Value);
        HeroParents = [.. Enumerable.Range(1, Slots).Select(number => heroes.Find($"hero_{number}")!)];
        foreach (var (index, slot) in HeroParents.Index()) slot.Get<Button>("btn_fight")!.onClick = _ => Challenge(index);
        DefTrumpObjs = Array.ConvertAll(defence, static slot => slot.GetOrAdd<TrumpContainer>().initContainer(0));

        btn_back.onClick = _ => ArenaControl.Instance.CloseArenaView();
        btn_rank.onClick = _ => ArenaView.Instance.OpenArenaRankView();
        btn_record.onClick = _ => ArenaView.Instance.OpenArenaRecordView();
        btn_add.onClick = _ => AskToBuy();
        btn_clear.onClick = _ => AskToClear();
        btn_refresh.onClick = static _ => SendOnce(Module_19.write_19_0());
        btn_exchange.onClick = _ => MallShopView.Instance.OpenView(MallShopView.OpenType.Conversion, StoreShopConst.StoreType.SHOPTYPE_ARENA);
    }

    protected override void AskServer() => SendAndWait(Module_19.write_19_0());

    protected override void Fill()
    {
        var me = MeVo.instance;
        myName.Text = Label.Verbatim(me.Name);
        myLevel.Text = RoleRebornMode.GetRebornAndLv();
        myFight.Text = $"{me.FightPoint}";
        myHead.SpriteName = RoleMode.Instance.GetPlayerHeadSpriteName(me.job);
        myRank.Text = RankSymbols(Mine.rank);
        dailyAward.Text = $"{Mine.awardArenaCoin}";
        bestMark.SetActive(Mine.rank == Mine.bestRank);
        times.Text = $"{Mine.challengeRemainTimes}/{ArenaConstVo.CHALLENGE_TIMES_MAX}";
        WhileOpen.CountDown(ShowCooldown, Mode.CooledDown);
        recordDot.SetActive(Mode.isShowHistoryRed);
        ShowChallengers();
        ShowDefence();
    }

    protected override void HandleAfterOpenView()
    {
        gameObject!.SetActive(false);
        WhileOpen.Listen(Mode, () => gameObject.SetActive(true), ArenaMode.UPDATE_ARENA);
        WhileOpen.Listen(Mode, () => nobody.SetActive(Mode.challengerList.Count == 0), ArenaMode.UPDATE_CHALLENGERLIST);
        WhileOpen.Every(RereadSeconds, Reread);
    }

    private void Reread()
    {
        if (Mode.challengerList.Count >= Slots) Mode.GetChallengerInfoByPos([.. Mode.challengerList.Take(Slots).Select(static shown => shown.rank)]);
    }

    private void ShowChallengers()
    {
        foreach (var (index, slot) in HeroParents.Index())
        {
            var challenger = Mode.challengerList.ElementAtOrDefault(index);
            slot.SetActive(challenger != null);
            if (challenger == null) continue;
            slot.Get<Sprite>("head")!.SpriteName = RoleMode.Instance.GetPlayerHeadSpriteName(challenger.job);
            slot.Get<Label>("rank")!.Text = Word("ArenaMainView_600", challenger.rank);
            slot.Get<Label>("fight")!.Text = StringUtils.formatFight(challenger.fightNum);
            slot.Get<Label>("name")!.Text = Label.Verbatim(Mode.GetChallengerName(challenger));
            slot.Get<Label>("reward")!.Text = $"{challenger.winReward}";
            slot.Get<Label>("level")!.Text = RoleRebornMode.GetRebornAndLv(challenger.level);
        }
    }

    /// <summary>The treasure that fights, then those that back it. Who has none on guard sees the challenges in the middle.</summary>
    private void ShowDefence()
    {
        const TRUMP_GROUP_TYPE kind = TRUMP_GROUP_TYPE.FENG_YUN_BANG;
        var set = LingBaoGroupMode.Instance.GetGroupData(kind);
        guard.SetActive(set != null);
        challenges.Transform.LocalPosition = challenges.Transform.LocalPosition with { X = set != null ? -guard.Transform.LocalPosition.X : 0 };
        if (set == null) return;
        uint[] ids = [set.mainId, .. set.assistList.Select(static assist => assist.val)];
        var total = 0UL;
        foreach (var (index, slot) in DefTrumpObjs.Index())
        {
            var treasure = index < ids.Length ? TrumpChoiceMode.Instance.getTrumpVoById(ids[index], kind) : null;
            total += treasure?.fight ?? 0;
            slot.setTrumpVO(treasure, true);
        }
        defenceFight.Text = $"{total}";
    }

    /// <summary>Whether the cooldown is over is for the server to say.</summary>
    private void Challenge(int index)
    {
        if (Mode.challengerList.ElementAtOrDefault(index) is not { } challenger) return;
        Mode.selectHeroSub = index;
        if (Mine.challengeRemainTimes == 0) AskToBuy();
        else if (isSkipToggle.Value) Start();
        else MapMode.LeaveFor(Start);

        void Start() => Mode.ApplyStartChallenge(challenger.roleId, challenger.rank, isSkipToggle.Value);
    }
}
