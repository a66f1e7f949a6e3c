/*
 * Queues the bosses that are reported as reborn and shows them one at a time. DataUpdatedWithParam
 * fills the queue and calls Dismiss, which takes the next known boss and starts the countdown;
 * Tick hides the box when that runs out. Go leads to the boss last shown, which wildBossVo keeps
 * even after the box is hidden.
 */
namespace com.game.module.WildBoss;

/// <summary>Tells for a few seconds of a boss that is back, and leads there. Closing it tells of the next one.</summary>
internal sealed class BossRebornBox() : NoticeBox("WildBossReborn")
{
    private const int Seconds = 5, InTheWild = 1, AtHome = 2, AcrossServers = 5;
    private const int VipAboveType = 3;
    private const uint Ticket = 100024, TicketPrice = 4807;

    private readonly Queue<ushort> FieldBossList = [];
    private SysWildBossVo? wildBossVo;
    private int autoClose;

    protected internal override void Opened(Lifetime whileOpen) => whileOpen.Listen(WildBossMode.Instance, DataUpdatedWithParam);

    protected internal override void Tick()
    {
        // From 5, five calls count down to 0 and the sixth hides the box. Hide does not go on to
        // the next boss, so ids still queued wait there until the next report clears them.
        if (autoClose > 0) autoClose--; else Hide();
    }

    protected override void Dismiss()
    {
        while (FieldBossList.TryDequeue(out var id))
        {
            // An id without a row in the data is skipped, and the loop tries the next.
            if (BaseDataMgr.instance.GetDataById<SysWildBossVo>(id) is not { } boss) continue;
            (wildBossVo, autoClose) = (boss, Seconds);
            Show(Word("WildBossMode_700", boss.name));
            return;
        }
        Hide();
    }

    protected override void Go()
    {
        Hide();
        // Groups other than 1, 2 and 5 lead nowhere, and neither does a missing boss.
        if (wildBossVo is not { group: InTheWild or AtHome or AcrossServers } boss) return;
        var map = (uint)boss.map;
        // The order counts: on the boss's own map nothing more is checked, and group 5 turns to
        // tickets before level and VIP are looked at.
        if (MapParser.Instance.MapId == map) MessageManager.Show(Word("RandEvelView_500"));
        else if (boss.group == AcrossServers) AskForTickets(map, boss.hard);
        else if (MeVo.instance.Level < BaseDataMgr.instance.GetMapVo(map)?.lvl) MessageManager.Show(Word("WildBossNewView_500"));
        else if (boss.group == AtHome && MeVo.instance.vip < boss.type + VipAboveType) MessageManager.Show(Word("MainBottomView_1000"));
        else SetOut(map, walks: boss.group == InTheWild);
    }

    private void DataUpdatedWithParam(object sender, int code, object? param)
    {
        if (code != WildBossMode.UPDATE_FIELD_BOSS_BORN || param is not List<ushort> reborn) return;
        // Leftovers of a hidden box are dropped; while the box is shown, new ids join the end of
        // the queue.
        if (!IsShown) FieldBossList.Clear();
        reborn.ForEach(FieldBossList.Enqueue);
        if (!IsShown) Dismiss();
    }

    /// <summary>
    /// Clears the task monster and ends half-automatic play before leaving. A boss of group 1 is
    /// walked to, one of group 2 is reached by changing the scene.
    /// </summary>
    private static void SetOut(uint map, bool walks)
    {
        HalfAuto.Ai?.SetTaskMonster(null);
        if (HalfAuto.IsOn)
        {
            HalfAuto.Switch(false);
            MainView.Instance.skillView.UpdateAutoSystem();
        }
        if (walks) AutoRoad.moveTo(new RunPathVo(map, 0, 0, "", "", 1, false), null, false);
        else MapMode.Instance.changeScene(map, false, 5, 1.5f, 0, null);
    }

    /// <summary>
    /// Asks before the scene changes. If 3 tickets are needed and 1 is held, 2 are missing, and at
    /// a price of 50 each the question names 100. Without a price row, or with an empty diam, no
    /// question appears.
    /// </summary>
    private static void AskForTickets(uint map, int needed)
    {
        var (name, held) = (GoodsNames.Coloured(Ticket), GoodsMode.Instance.getGoodsCountInBag(Ticket));
        if (held >= needed) Ask(Word("CrossServerBossView_200", name, held), "CROSS_SERVER_BOSSOK");
        else if (BaseDataMgr.instance.GetSysPriceVos(TicketPrice) is { diam: [var each, ..] } price)
        {
            var (missing, money) = (needed - held, StoreShopConst.getMoneyNameByMoneyType((StoreShopConst.MoneyType)price.money));
            Ask(Word("CrossServerBossView_100", name, (long)each * missing, money, missing, name, held), "CROSS_SERVER_BOSSNO");
        }

        void Ask(string question, string command) =>
            ConfirmMgr.Instance.ShowCommonAlert2(question, command, () => MapMode.Instance.changeScene(map, false, 0, 0, 0, null));
    }
}
