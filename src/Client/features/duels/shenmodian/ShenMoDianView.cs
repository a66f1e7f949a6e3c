/*
 * Shows one floor at a time and lets the player page, buy attempts and start the fight. Paging
 * changes nothing locally: Turn asks the server, the mode stores the reply, and its update code
 * brings SetInfo, which redraws the whole window. A purchase comes back through UpdateBuyNum and
 * redraws only the attempts. After a fight the window also hands out the rewards kept in the
 * mode's ResultMsg.
 */
namespace com.game.module.ShenMoDian;

/// <summary>One floor of the hall of gods: its keeper, its prize, and who beat it first.</summary>
[Guide(UIGuideConst.UI_SHEN_MO_DIAN)]
public sealed partial class ShenMoDianView : WindowView<ShenMoDianView>
{
    private const int PetSlots = 4;

    [Child] private Button btn_add, btn_challenge, btn_left, btn_right;
    [Child] private Label floor, bonus, passes, attempts, keeperName;
    [Child("rules")] private ScrollView rulesScroll;
    [Child("rules/text")] private Label rules;
    [Child] private ProgressBar keeperHp;
    [Child] private ModelStage stage;
    [Child] private SceneObject killed;
    [Child("pets/slot{0}", PetSlots)] private SceneObject[] pets;
    [Child("first/name")] private Label firstName;
    [Child("first/head")] private UIWidgetContainer firstHead;
    [Child("first/head/face")] private SceneObject firstFace;
    [Child("first/head/lv")] private Label firstLevel;
    [Child("first/head/reborn")] private Label firstReborn;
    [Child] private RewardStrip rewards, nextRewards;

    /// <summary>0 until the first has come.</summary>
    private int shownFloor;

    public override string url => "UI/ShenMoDian/ShenMoDianView.assetbundle";
    public override int panelID => UIGuideConst.UI_SHEN_MO_DIAN;
    public override bool IsShowMoney => true;

    private static ShenMoDianMode Mode => ShenMoDianMode.Instance;

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, SetInfo, ShenMoDianMode.UPDATE_INFO);
        WhileOpen.Listen(Mode, UpdateBuyNum, ShenMoDianMode.UPDATE_BUY_NUM);
    }

    protected override void Init()
    {
        rules.Text = BaseDataMgr.instance.GetDataById<SysGuideLimitVo>((uint)panelID)?.rules ?? "";
        // ShowKeeper fetches these containers without a null check, so each slot must have one
        // from the start.
        foreach (var slot in pets) slot.GetOrAdd<TrumpContainer>().initContainer(0);
        btn_left.onClick = _ => Turn(-1);
        btn_right.onClick = _ => Turn(1);
        btn_add.onClick = _ => AskToBuy();
        firstHead.onClick = _ => LookAtFirstKiller();
        btn_challenge.onClick = _ => MapMode.LeaveFor(Challenge);
    }

    /// <summary>A player who has turned to another floor stays there.</summary>
    protected override void AskServer() => ShenMoDianControl.Instance.ReqInfo(shownFloor);

    /// <summary>
    /// The result is cleared even when it holds no rewards, so opening the window again does not
    /// show the same prize twice.
    /// </summary>
    protected override void HandleAfterOpenView()
    {
        rulesScroll.ResetPosition();
        if (Mode.ResultMsg is { reward: [_, ..] won }) WhileOpen.Run(ShowOnArrival(won));
        Mode.ResultMsg = null;
    }

    /// <summary>After a fight this panel opens while the town is still loading, when the pop-up would drop what it is given.</summary>
    private static System.Collections.IEnumerator ShowOnArrival(List<PGoodsSimple> won)
    {
        while (MapMode.IsChangingScene) yield return null;
        CommonNewItemsAlertView.Instance.Show(won);
    }

    /// <summary>
    /// Null when the table has no such floor, which callers use to notice the end of the hall.
    /// </summary>
    private static SysChallengeGodVo? RowOf(int floor) => BaseDataMgr.instance.Find<SysChallengeGodVo>((uint)floor);

    /// <summary>
    /// Gives a share from the current and full health, such as 0.25 for 50 of 200. A missing
    /// fighter or a full health of zero gives 0 and avoids the division.
    /// </summary>
    private static float HealthOf(PBaseAttr? fighter) => fighter is { hpFull: > 0 } ? (float)fighter.hpCur / fighter.hpFull : 0;

    /// <summary>
    /// Steps from the floor last received. From floor 1 a step back would ask for 0, which means
    /// the next floor to be fought, so SetInfo hides btn_left there.
    /// </summary>
    private static void Turn(int by)
    {
        if (Mode.infoMsg is { } info) ShenMoDianControl.Instance.ReqInfo(info.layer + by);
    }

    /// <summary>
    /// Buying is refused when the table has no floor after the current one and the shown floor is
    /// already beaten. If the table ended at 50 and curLayer were 51, the shown layer would be at
    /// most 50 and the error would appear.
    /// </summary>
    private static void AskToBuy()
    {
        if (Mode.infoMsg is not { } info) return;
        if (RowOf(info.curLayer + 1) == null && info.layer < info.curLayer) MessageManager.ShowError(Word("ShenMoDianView_800"));
        else Mode.BuyNum();
    }

    /// <summary>
    /// The mode stores infoMsg before it raises UPDATE_INFO, so it is set by the time this runs.
    /// </summary>
    private void SetInfo()
    {
        var info = Mode.infoMsg!;
        shownFloor = info.layer;
        // The bonus arrives in hundredths of a percent: 1250 is written as 12.5%. The invariant
        // format keeps the point as decimal sign in every locale.
        bonus.Text = FormattableString.Invariant($"[5b3818]{Word("ShenMoDianView_100")} [FF001E]{info.buffAdd / 100m:0.##}%[-][-]");
        passes.Text = $"[5b3818]{Word("ShenMoDianView_200")} [09C600]{info.passNum}[-][-]";
        floor.Text = $"{Word("ShenMoDianView_300")} {info.layer} {Word("ShenMoDianView_400")}";
        // The fight button appears only on the current floor, because Report sends curLayer and
        // not the floor on show. Floors below it carry the beaten mark instead.
        btn_challenge.SetActive(info.layer == info.curLayer);
        killed.SetActive(info.layer < info.curLayer);
        btn_left.SetActive(info.layer > 1);
        btn_right.SetActive(info.layer < ShenMoDianMode.TopFloor);
        UpdateBuyNum();
        ShowKeeper(info.defendRole.FirstOrDefault(), isBeaten: info.layer < info.curLayer);
        ShowFirstKiller(info.firstKiller.FirstOrDefault());
        if (RowOf(info.layer) is not { } row) return;
        rewards.Show(row.goods_reward);
        // On the last floor there is no next row, and the second strip is given an empty list.
        nextRewards.Show(RowOf(row.id + 1)?.goods_reward ?? []);
    }

    private void UpdateBuyNum()
    {
        var (used, most) = (Mode.infoMsg!.count, Mode.infoMsg.countMax);
        // Shows what is left, not what is used: count 3 of countMax 7 gives a green 4/7, and 7 of
        // 7 a red 0/7.
        attempts.Text = $"[5b3818]{Word("ShenMoDianView_700")} {(used == most ? "[FF001E]" : "[09C600]")}{most - used}[-]/{most}[-]";
        btn_add.SetActive(most < ShenMoDianMode.CHALLENGE_NUM_MAX);
    }

    /// <summary>
    /// Without a keeper the fight button is disabled, the treasure slots are hidden and the stage
    /// is cleared. A beaten keeper is still shown with its treasures, but without health bars.
    /// </summary>
    private void ShowKeeper(PChallengeGodRole? keeper, bool isBeaten)
    {
        keeperHp.Object.SetActive(keeper != null && !isBeaten);
        btn_challenge.isEnabled = keeper != null;
        var treasures = VoUtils.ToPlayerVo(keeper?.robot)?.lingBaoList ?? [];
        foreach (var (index, slot) in pets.Index())
        {
            var pet = treasures.ElementAtOrDefault(index);
            slot.SetActive(pet != null);
            slot.Get<TrumpContainer>()!.setTrumpVO(pet, showOther: !isBeaten);
            // The converted treasures and robot.trumpList are read with the same index, so
            // ToPlayerVo has to keep their order and number.
            if (pet != null && !isBeaten) slot.Get<TrumpContainer>()!.setHpRate(HealthOf(keeper!.robot.trumpList[index].attr));
        }
        if (keeper is not { robot: var robot })
        {
            keeperName.Text = Word("ShenMoDianView_500");
            stage.Clear();
            return;
        }
        // A robot without a name gets one from the random name mode, chosen by its sex and userid.
        var name = robot.name is { Length: > 0 } given ? given : RoleRandomNameMode.Instance.getRandomName(robot.sex, robot.userid);
        keeperName.Text = $"[5b3818][FF001E][{keeper.serverId}][-]{Label.Verbatim(name)}[-]";
        keeperHp.Value = HealthOf(robot.attr);
        stage.ShowRole(robot.job, robot.weapon, robot.fashion, robot.wing, robot.weaponStar);
    }

    /// <summary>
    /// When nobody has beaten the floor, the head is hidden and a fixed text takes the place of the
    /// name. The single lvl value carries both the level and the rebirths, which RoleRebornMode
    /// separates.
    /// </summary>
    private void ShowFirstKiller(PFirstKiller? first)
    {
        firstHead.Object.SetActive(first != null);
        firstName.Text = first != null ? $"[09C600]{Label.Verbatim(first.name)}[-]" : Word("ShenMoDianView_600");
        if (first == null) return;
        firstLevel.Text = $"{RoleRebornMode.GetLv(first.lvl)}";
        firstReborn.Text = $"{RoleRebornMode.GetReborn(first.lvl)}";
        firstReborn.Object.SetActive(RoleRebornMode.IsReborn(first.lvl));
        HeadSpriteIcon.On(firstFace).SetInfo(first.id, first.job, first.customIcon);
    }

    /// <summary>
    /// Does nothing when there is no first killer or when it is the player.
    /// </summary>
    private void LookAtFirstKiller()
    {
        if (Mode.infoMsg?.firstKiller is not [var first, ..] || first.id == MeVo.instance.Id) return;
        OtherInfoView.Instance.OpenView(first.id);
        CloseWithHub();
    }

    /// <summary>
    /// Runs through MapMode.LeaveFor, not straight from the click, so the keeper is checked here
    /// again. The windows close before the change of scene begins.
    /// </summary>
    private void Challenge()
    {
        if (Mode.infoMsg is not { defendRole: [_, ..] })
        {
            MessageManager.Show(Word("ShenMoDianView_900"));
            return;
        }
        CloseWithHub();
        MapMode.Instance.changeScene(MapTypeConst.MAP_ID_SHEN_MO_DIAN);
    }

    /// <summary>
    /// The experience window is closed as well, if it exists; otherwise it would remain open behind
    /// this one.
    /// </summary>
    private void CloseWithHub()
    {
        CloseView();
        ExperienceView.Existing?.CloseView();
    }
}
