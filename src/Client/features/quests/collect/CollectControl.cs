/*
 * Takes the server's three messages about gathering and passes them on as events of CollectMode,
 * which CollectView hears to start or end its bar. A refused start, an end and the third message
 * all go through Stop; an end then leads to the loot, or to a reason why there is none. The loot
 * is told in a line of text or in a window, depending on whether the player is busy.
 */
using static com.game.vo.TrapVo;

namespace com.game.module.Collect;

/// <summary>Hears what a gathering has brought, or why nothing.</summary>
public sealed partial class CollectControl : BaseControl<CollectControl>
{
    private void Fun_62_1(INetData data)
    {
        var message = data.Read<CollectStartMsg_62_1>();
        if (message.code != 0)
        {
            Stop(message.id);
            Refused(message.code);
            // The refusal stands for the target asked for last; CollectView clears it when a
            // different one is begun.
            CollectMode.Instance.isCollect = true;
            return;
        }
        if ((CollectType)message.type == CollectType.Monster) (AppMap.Instance.GetMonster($"{message.id}")?.Controller as ActionControler)?.StopWalk(true);
        CollectMode.Instance.DataUpdateWithParam(CollectMode.EVENT_COLLECTSTART, message.id);
    }

    private void Fun_62_2(INetData data)
    {
        var message = data.Read<CollectEndMsg_62_2>();
        // The bar is cleared whatever the outcome, before the code is looked at.
        Stop(message.id);
        if (Refused(message.code)) return;
        if (message.goods.Count > 0) ShowLoot(message);
        else if (WhyNothing(message) is { } reason) MessageManager.Show(reason);
    }

    /// <summary>
    /// The id does not matter here, since CollectView clears its bar on this event without looking
    /// at it.
    /// </summary>
    private void Fun_62_3(INetData data) => Stop(0);

    private static void Stop(uint id) => CollectMode.Instance.DataUpdateWithParam(CollectMode.EVENT_COLLECTSTOP, id);

    private static void ShowLoot(CollectEndMsg_62_2 loot)
    {
        // Only the first share is told, and only if the trap can still be found on the map to give
        // its type.
        if (loot.other is [var share, ..] && AppMap.Instance.GetTrapDisplay(loot.id)?.Vo is TrapVo { SysTrapVo.type: (int)TrapVoIdType.TYPE_MTASK })
        {
            MessageManager.Show(Word("CollectControl_200", Word($"GuildMTaskCollection_{share.id}"), share.count));
            CommonNewItemsAlertView.Instance.SetCountDownClose(CommonNewItemsAlertView.UsualSeconds);
        }
        if (IsBusy) MessageManager.Show(Word("CollectControl_600") + string.Join("，", [.. OreIn(loot), .. loot.goods.Select(InWords)]));
        else CommonNewItemsAlertView.Instance.Show(loot.goods);
        StatisLog.SendNewbieStep(StatisLog.S_10310);
    }

    /// <summary>In a fight, against a clock and before a window it is told in passing.</summary>
    private static bool IsBusy =>
        Turns.IsFighting || HalfAuto.IsOn || BattleView.Existing is { IsOpened: true } || ViewManager.IsReading
        || GuildMode.Instance.IsMTaskMatch && MapParser.Instance.IsGuildMap || ResourceFightMode.Instance.IsResoureRobOpen;

    /// <summary>One that is for the wheel is no goods: the place where it lay has its name.</summary>
    private static IEnumerable<string> OreIn(CollectEndMsg_62_2 loot) =>
        loot.other.Count > 0 && BaseDataMgr.instance.Find<SysTrapVo>(loot.elemId) is { type: (int)TrapVoIdType.TYPE_RESOURCE_FIGHT } ore ? [ore.name] : [];

    private static string InWords(PGoodsSimple goods)
    {
        GoodsConst.GetNameColor(goods.id, out var name, out string color);
        return ColorUtils.GetColorText(color, $"{name}×{ItemContainer.Amount(goods.id, goods.count)}");
    }

    /// <summary>
    /// The order of the cases matters: a camp trap stays silent and a guild-war trap keeps its own
    /// words even when the row has a text. Without a row only the last two cases can match.
    /// </summary>
    private static string? WhyNothing(CollectEndMsg_62_2 message) =>
        ((CollectType)message.type, BaseDataMgr.instance.Find<SysTrapVo>(message.elemId)) switch
        {
            (CollectType.Trap, { type: (int)TrapVoIdType.TYPE_CAMP }) => null,
            (CollectType.Trap, { type: (int)TrapVoIdType.TYPE_GUILDWAR }) => Word("CollectControl_300"),
            (_, { text: { Length: > 0 } text }) => text + Word("CollectControl_400"),
            (CollectType.Monster, _) => Word("CollectControl_500"),
            _ => Word("CollectControl_100"),
        };
}
