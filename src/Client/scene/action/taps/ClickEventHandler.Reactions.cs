using com.game.module.Digger;
using com.game.module.Guild;
using com.game.module.main;
using com.game.module.Npc;
using com.game.module.Role;
using com.world.bases.consts;
using static com.game.consts.MapTypeConst;

namespace com.world.bases;

// What each kind of actor does when it is tapped or reached.
public static partial class ClickEventHandler
{
    private const uint SilentNpc = 20000;
    private const string BoxQuestion = "DIGGER_BOX";

    public static void hitCallback(BaseDisplay display)
    {
        switch (display.Type)
        {
            case DisplayType.ROLE: Meet(display); break;
            case DisplayType.NPC: TalkTo(display); break;
            case DisplayType.SERVER_NPC: TalkToSent(display); break;
            case DisplayType.MONSTER when display is MonsterDisplay { Monster: { } monster } seen: LookAt(seen, monster); break;
            case DisplayType.MAP_POINT: EnterPoint(display); break;
            case DisplayType.GuildTemperance: UIGuideConst.openByUIGuideID(UIGuideConst.UI_GUIDE_GUILD_BEAST); break;
        }
    }

    private static void Meet(BaseDisplay display)
    {
        if (display.Vo is not PlayerVo player) return;
        var map = MapParser.Instance;
        if (!map.IsSiege)
        {
            MainTopLeftView.Instance.GetPlayerInfo(player);
            MainTopLeftView.Instance.btn_othershead?.SetActive(true);
        }
        if (player == MeVo.instance) Log.Warning("click me");
        else if (map.MapVo?.type == CITY_MAP) SeeOtherInfoAlert.Instance.OpenView(player);
    }

    private static void TalkTo(BaseDisplay npc)
    {
        FacePlayer(npc);
        if (npc.Vo!.Id != SilentNpc) Talk((uint)npc.Vo.Id, 0);
    }

    private static void TalkToSent(BaseDisplay npc)
    {
        FacePlayer(npc);
        if (npc.Vo is not NpcVo vo) return;
        if (DiggerModle.list_NpcId.Contains(vo.NpcId))
        {
            MysticalFBView.Instance.OpenView(npc);
            return;
        }
        GuildMode.Instance.GetRobberMapInfo((uint)vo.Id);
        Talk(vo.NpcId, vo.Id);
    }

    private static void Talk(uint npcId, ulong serverNpcId)
    {
        NpcDialogModel.Instance.CurrentNpcId = npcId;
        if (serverNpcId != 0) NpcDialogView.Instance.ServerNpcId = (uint)serverNpcId;
        NpcDialogView.Instance.OpenView();
    }

    private static void FacePlayer(BaseDisplay display)
    {
        if (AppMap.Instance.me is { GoBase: { IsDestroyed: false } me }) (display.Controller as ActionControler)?.SmoothAngleChange(me.Transform.Position);
    }

    private static void LookAt(MonsterDisplay display, MonsterVo monster)
    {
        var map = MapParser.Instance;
        if (map.MapId != WORLD_BOSS && !map.IsSiege && display.MonsterVo?.quality is not (1 or 2))
        {
            MainTopLeftView.Instance.GetMonsterInfo(monster);
            MainTopLeftView.Instance.btn_othershead?.SetActive(true);
        }
        switch (display.MonsterVo?.id)
        {
            case DiggerModle.GOLDTREE_NPC_ID: DiggerModle.Instance.Request67_3((uint)monster.Id); break;
            case DiggerModle.BOX_NPC_ID when monster.Id == DiggerModle.Instance.myBoxId: DiggerModle.Instance.Request67_6((uint)monster.Id); break;
            case DiggerModle.BOX_NPC_ID: AskForBox(display.MonsterVo, monster); break;
        }
    }

    /// <summary>Somebody else has dug the box out. Opening it costs, and only some a day give twice as much.</summary>
    private static void AskForBox(SysMonsterVo row, MonsterVo box)
    {
        var digger = DiggerModle.Instance;
        var reward = StringUtils.GetArrayStringToInt(row.goods_normal);
        var price = BaseDataMgr.instance.GetDataById<SysPriceVo>(PriceConst.DIGGER_BOX)?.gold?.FirstOrDefault() ?? 0;
        GoodsConst.GetNameColor((uint)reward.ElementAtOrDefault(0), out var name, out string color);
        var text = LanguageManager.GetWord("ClickEventHandler_100",
            $"{price}", $"{reward.ElementAtOrDefault(1)}", $"[{color}]{name}[-]",
            $"{digger.doubleLimitTimes}", $"{Math.Max(digger.doubleLimitTimes - digger.boxTimes, 0)}");
        Lifetimes.Map.Ask(text, () => digger.Request67_6((uint)box.Id), tick: BoxQuestion);
    }
}
