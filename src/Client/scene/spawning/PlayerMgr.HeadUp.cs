using com.game.module.Skill;
using com.world.bases.consts;

namespace com.world.bases;

// What floats over a player.
public sealed partial class PlayerMgr
{
    private const int NameSize = 18;

    /// <summary>Adds the name, the health bar where there are fights, and the titles.</summary>
    public static void InitPlayerHud(PlayerDisplay player)
    {
        if (HudView.Instance is not { } hud || player is not { Controller: { GoName: null } controler, playerVo: { } vo } || player.InitNameObj() is not { } over) return;
        var isMe = player == AppMap.Instance.me;
        controler.GoName = hud.AddItem(vo.Name ?? "", player.GoBase.Transform, isMe ? HudView.Type.Me : HudView.Type.Player, NameSize);
        (controler as PlayerControler)?.ResetNameColor();
        if (isMe || HasHealthBar(player)) AddHealth(hud, player, controler, over);
        controler.GoTitle = player.GoTitle = hud.AddTitleHead(over.Transform);
        vo.UpdateTitleInfo();
        player.SetGuildName(vo.guildName, vo.guildPosition);
        player.SetVip(vo.vip);
        player.SetMedal(vo.medalID);
        if (player.IsUnwanted) player.ShowHead(false);
    }

    private static bool HasHealthBar(PlayerDisplay player)
    {
        var map = MapParser.Instance;
        var isPeaceful = map.MapVo?.type is MapTypeConst.CITY_MAP or MapTypeConst.GUILD_MAP_TYPE or MapTypeConst.LOVE_MAP;
        return player.Type != DisplayType.Monument && !isPeaceful && map.NeedSyn || map.IsLuanDouMini || map.IsGuildRift;
    }

    private static void AddHealth(HudView hud, PlayerDisplay player, BaseControler controler, SceneObject over)
    {
        var point = over.Find("health") ?? new SceneObject("health", over);
        if (hud.AddItem("health", point.Transform, HudView.Type.Player, NameSize) is not { } bar) return;
        player.InitHealthView(bar);
        controler.GoHealth = bar;
    }
}
