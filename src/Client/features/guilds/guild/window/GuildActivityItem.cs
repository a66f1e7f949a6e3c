using static com.game.module.Guild.ActivityId;

namespace com.game.module.Guild;

public sealed class GuildActivityItem : GuildOfferRow
{
    private const uint Hearth = MapTypeConst.Guild_MAP;

    protected override void Fill(SysGuildListVo offer)
    {
        var id = (ActivityId)offer.id;
        var dice = id == ID_LUCK_DICE ? Mode.LuckDiceInfo : null;
        Text("open", offer.lvl);
        Text("time", Caption + (dice == null ? offer.time : Word("GuildActivityItem_200", $"{Figure}{dice.luckyNo}[-]")));
        Text("ext", dice == null ? "" : Caption + Word("GuildView_3300", Figure + dice.count, $"{dice.max}[-]"));
        var (button, caption) = id switch
        {
            ID_TASK or ID_ROBBER or ID_MTASK or ID_YAN_XI => (null, ""),
            ID_LUCK_DICE => (Open, "GuildActivityItem_100"),
            ID_COPY or ID_STAR_MAZE or ID_ANIMAL => (See, "GuildActivityItem_300"),
            ID_SLAY => (Open, "GuildActivityItem_300"),
            ID_TREASURE or ID_QIFU => (Open, "GuildActivityItem_400"),
            _ => (Open, "GuildActivityItem_500"),
        };
        ShowButton(button, caption);
        Show($"{Open}/hhhd", id switch
        {
            ID_LUCK_DICE => dice is { count: not 0 },
            ID_SLAY => GuildSlayMode.Instance.BossIsLive && GuildMode.HasSlayRounds,
            ID_TREASURE => GuildTreasureMode.Instance.isOpenTreasure(),
            ID_QIFU => Mode.HasPrayers,
            _ => false,
        });
    }

    protected override void Act(ActivityId id)
    {
        switch (id)
        {
            case ID_LUCK_DICE when Mode.LuckDiceInfo is { count: 0 }: MessageManager.ShowError(Word("GuildActivityItem_600")); break;
            case ID_LUCK_DICE: Mode.GetLuckDice(); break;
            case ID_STAR_MAZE or ID_XINGZHEN:
                WalkAtHearth(new(Hearth, 0, 0, $"{GuildConst.STAR_MAZE_NPCID}", RunPathVo.TYPE_NPC));
                break;
            case ID_ANIMAL:
                WalkAtHearth(new(Hearth, GuildConst.GUILD_ANIMAL_POS_X, GuildConst.GUILD_ANIMAL_POS_Y, "0", RunPathVo.TYPE_NPC, cut: 4));
                break;
        }
    }

    private static void WalkAtHearth(RunPathVo way)
    {
        if (MapParser.Instance.MapId == Hearth)
        {
            GuildView.Instance.CloseView();
            Walk();
        }
        else MapMode.Instance.changeScene(Hearth, func: Walk);

        void Walk()
        {
            if (MapParser.Instance.MapId == Hearth) AutoRoad.moveTo(way);
        }
    }
}
