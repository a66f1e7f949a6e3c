namespace com.game.module.TimedChallenge;

/// <summary>The tiers of the challenge, and the prize at their top.</summary>
[Guide(UIGuideConst.UI_LIMITTIMECHALLENGE)]
public sealed partial class LimitTimeChallengeView : WindowView<LimitTimeChallengeView>
{
    /// <summary>The rest of a tier's id is its place in its group.</summary>
    private const int IdsAGroup = 100;

    [Child("left/ScrollView/Grid")] private RowList grid;
    [Child("right/modelContainer")] private SceneObject modelContainer;
    [Child("right/prize")] private ItemContainer prize;
    [Child("right/time")] private Label lab_time;
    [Child("right/goodsname")] private Label lab_rewardname;
    [Child("right/levelname")] private Label lab_levelname;
    [Child("right/slider")] private ProgressBar slider;
    [Child("right/slider/txt")] private Label lab_slidertxt;
    [Child("right/btn_c")] private Button btn_c;
    [Child("right/btn_addTime")] private Button btn_addTime;

    private List<SysUnlimitedChallenge> challengeTypeList = [];
    private uint mapID;

    /// <summary>The hero's tier, when it was last chosen for the player since the window opened.</summary>
    private uint? shownTier;

    public override string url => "UI/LimitTimeChallenge/LimitTimeChallengeView.assetbundle";
    public override int panelID => UIGuideConst.UI_LIMITTIMECHALLENGE;

    private static LimitTimeChallengeMode Mode => LimitTimeChallengeMode.Instance;
    private static DungeonUnlimitChallengeMsg_8_64 State => Mode.DungeonUnlimitChallengeMsg;
    private static int TimesForSale => BaseDataMgr.instance.GetSysPriceVos(PriceConst.TimeTrial)?.diam.Length ?? 0;

    protected override void Init()
    {
        btn_c.onClick = _ => MapMode.Instance.changeScene(mapID);
        btn_c.isEnabled = false;
        btn_addTime.onClick = static _ => onAddTime();
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, Refresh, LimitTimeChallengeMode.UPDATE_CODE_1);
        shownTier = null;
        Refresh();
    }

    private void Refresh()
    {
        UpdateLeft();
        UpdateRight();
    }

    public void UpdateLeft()
    {
        if (State.group == 0) return;
        challengeTypeList = LimitTimeChallengeMode.Tiers.FindAll(static tier => tier.group == State.group);
        grid.Show(challengeTypeList, SetItemVo);
        var present = State.id % IdsAGroup;
        if (present >= challengeTypeList.Count || State.id == shownTier) return;
        shownTier = State.id;
        Select(present);
        grid.ScrollTo(present);
    }

    private void SetItemVo(ListRow row, SysUnlimitedChallenge limit)
    {
        var map = BaseDataMgr.instance.GetMapVo(limit.map);
        row.Text("grade", map?.name);
        row.Text("monstername", BaseDataMgr.instance.getSysMonsterVo(limit.monster)?.name);
        row.Text("monsterpoint", Word("LimitTimeChallengeView_300") + map?.fight_capacity);
        row.Get<MonsterContainer>("monster").Init(AddBox: false).setMonster(limit.monster, ViewLayer.TopUILabyer, false, false);
        row.Show("lock", State.id != 0 && limit.id > State.id);
        row.Show("over", State.id == 0 || limit.id < State.id);
        row.Get<ItemContainer>("itemC").Show(LimitTimeChallengeMode.RewardOf(limit));
        row.OnClick(() => Select(row.Index));
    }

    private void Select(int index)
    {
        var tier = challengeTypeList[index];
        grid.Selected = index;
        mapID = tier.map;
        btn_c.isEnabled = tier.id == State.id;
    }

    public void UpdateRight()
    {
        WhileOpen.CountDown(lab_time, Deadline.At(Mode.time), static left => Word("LimitTimeChallengeView_100") + TimeUtil.GetTimeHhmmss2(left));
        if (challengeTypeList is not [.., var top]) return;
        var (reward, tiers) = (LimitTimeChallengeMode.RewardOf(top), challengeTypeList.Count);
        var passed = State.id == 0 ? tiers : State.id % IdsAGroup;
        lab_levelname.Text = BaseDataMgr.instance.GetMapVo(top.map)?.name + Word("LimitTimeChallengeView_200");
        lab_rewardname.Text = GoodsNames.Plain(reward.id);
        lab_slidertxt.Text = $"{passed}/{tiers}";
        slider.Value = (float)passed / tiers;
        prize.Show(reward);
        btn_addTime.SetActive(State.count < TimesForSale);
        Sparkle.Play(modelContainer, $"{Rewards.ForJob(top.show_effect)}");
    }

    public static void onAddTime() =>
        Lifetimes.Map.Choose(Word("LimitTimeChallengeView_700", DungeonTree.Price(PriceConst.TimeTrial, Math.Min(State.count, TimesForSale - 1))),
            LimitTimeChallengeControl.Instance.BuyTime, tick: "LTC_BUY_TIME");
}
