/*
 * Runs the betting panel as a round trip between the list, the mode and the server. Opening picks
 * a row, Select stores the choice in the mode and sends the request, and the answer returns
 * through DataUpdated to UpdateRightInfo, which fills the half that suits the boss's state.
 * Subclasses supply the way into the fight and can extend Init and ShowBlocks. The selected row
 * and Mode.id have to agree, so a change of selection belongs in Select.
 */
namespace com.game.module.SummonedBoss;

/// <summary>
/// The day's summoned bosses, made of the piece "boss-bets". Choosing one asks for its details, and only those make the panel visible:
/// its candidates before it is born, and the boss itself afterwards.
/// </summary>
public abstract partial class BetPanel<T> : BaseView<T> where T : BetPanel<T>, new()
{
    [Child("left/ScrolView/grid")] private RowList leftItems;
    [Child("right/top/bosstitle")] private Label announcement;
    [Child("right/top/right_title")] private SceneObject bornTitle;

    public override int panelID => UIGuideConst.UI_GUIDE_BOSSRANDOM;

    protected static BossRandomMode Mode => BossRandomMode.Instance;

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, DataUpdated);

    public override void DataUpdated(object sender, int code)
    {
        switch (code)
        {
            case BossRandomMode.UPDATE_FIRSTREQUEST: SetLeftItemsData(); break;
            case BossRandomMode.UPDATE_LEFTDATA: ShowChange(Mode.leftRandombossinfo!); break;
            case BossRandomMode.UPDATE_BET: SetBossGuessData(isAutoUpdate: true); break;
            case BossRandomMode.UPDATE_RIGHTBOSS: UpdateRightInfo(); break;
            case BossRandomMode.UPDATE_REWARD: UpdateRewardState(); break;
        }
    }

    public void SetLeftItemsData()
    {
        // The pattern fails for null as well as for an empty list, so nothing is requested until
        // there are bosses.
        if (Mode.List_RandomBossInfo is not [_, ..] bosses) return;
        leftItems.Show(bosses, (BossLeftItem row, PRandomBoss boss) =>
        {
            row.InitItemData(boss);
            row.OnClick(() => Switch(boss.id));
        });
        // Select and not Switch, so that details are requested even when this row is already the
        // selected one; without them a panel that has just been hidden would not come back.
        Select(Mode.SelectedBossId());
    }

    public void UpdateRightInfo()
    {
        // The state and the bet come from the boss, the prizes and the health from the details;
        // with either missing the panel stays as it is.
        if (Mode is not { CureentRandomBossInfo: { } boss, rightInfo: { } details }) return;
        var isGuessing = boss.bossState == (byte)BossStateType.Guessing;
        gameObject!.SetActive(true);
        WaitingView.Instance.Release(this);
        ShowBlocks(isGuessing);
        announcement.Text = ColorConst.Color1Text(Word("BossRandomView_100")) + ColorConst.Color2Text(Mode.bossTime)
            + ColorConst.Color1Text(Word("BossRandomView_200") + Word("BossRandomView_300"));
        ShowPrizes(details);
        if (isGuessing) ShowBet(boss); else ShowFight(boss, details);
    }

    protected override void Init()
    {
        InitBet();
        InitFight();
    }

    protected override void HandleAfterOpenView()
    {
        gameObject!.SetActive(false);
        // Held only when there is a boss to ask about, because the release comes with the details
        // in UpdateRightInfo.
        if (Mode.List_RandomBossInfo is [_, ..]) WaitingView.Instance.Hold(this);
        SetLeftItemsData();
    }

    protected virtual void ShowBlocks(bool isGuessing)
    {
        foreach (var block in (SceneObject[])[announcement.Object, candidates, betting]) block.SetActive(isGuessing);
        foreach (var block in (SceneObject[])[bornTitle, born, afterBetting]) block.SetActive(!isGuessing);
    }

    /// <summary>Selects a boss unless its row is the selected one, whose choices would be lost.</summary>
    protected void Switch(ushort id)
    {
        if (PlaceOf(id) != leftItems.Selected) Select(id);
    }

    /// <summary>
    /// An id that is not listed gives -1 from FindIndex, which passes as it is. A place beyond the
    /// rows on show becomes -1 too, so place 3 with three rows is refused and callers can index
    /// leftItems with any result from 0 up.
    /// </summary>
    private int PlaceOf(ushort id) => Mode.List_RandomBossInfo?.FindIndex(boss => boss.id == id) is { } place && place < leftItems.Count ? place : -1;

    private void Select(ushort id)
    {
        if (PlaceOf(id) is not (>= 0 and var place)) return;
        leftItems.Selected = place;
        Mode.id = id;
        // Makes the boss current and empties the ticks before the request goes out, since
        // UpdateRightInfo shows the answer against the current boss.
        Mode.GetRandomBossData(id);
        Mode.RequestRightInfo(id);
    }

    private BossLeftItem? RowOf(ushort id) => PlaceOf(id) is >= 0 and var place ? (BossLeftItem)leftItems[place] : null;

    private void ShowChange(PRandomBoss boss)
    {
        if (RowOf(boss.id) is not { } row) return;
        row.InitItemData(boss);
        // A change to the selected row selects it again, which renews its details and clears the
        // ticks. As && binds before ||, the number of ticks matters only for a boss in another row
        // that has become the preferred one.
        if (row.Index == leftItems.Selected || boss.id == Mode.SelectedBossId() && Mode.selectBossNum == 0) Select(boss.id); // not while candidates are ticked
    }
}
