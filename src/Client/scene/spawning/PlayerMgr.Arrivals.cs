using System.Numerics;
using com.game.module.FightAwake;
using com.world.bases.consts;
using static com.game.consts.MapTypeConst;

namespace com.world.bases;

// A player's model is there: it gets all that belongs to it.
public sealed partial class PlayerMgr
{
    private static readonly Color CopyTint = new(15 / 255f, 148 / 255f, 253 / 255f, 180 / 255f);

    private void LoadPlayerModelBack(BaseDisplay display)
    {
        if (display is not PlayerDisplay { playerVo: { } vo } player) return;
        InitPlayerHud(player);
        if (vo.Id != 0 || TeamCopyMode.Instance.ListTeammate.Contains(vo)) player.ChangeDire(Directions.Right);
        else StandByTheWay(player);
        if (MapParser.Instance is { IsLuanDou: true } or { IsKingWarFinals: true } or { IsGuildPreBattleMap: true }) player.Controller?.SetGoNameVisible(false);
        WakeUp(player, vo);
        if (player.IsUnwanted) Hide(player);
        if (vo.CurHp == 0) player.Controller?.DoDeath();
        else if (!MapParser.Instance.IsZiFuFight) BringCompanions(player);
        var created = vo.CreateCallBack;
        vo.CreateCallBack = null;
        created?.Invoke(player);
    }

    /// <summary>Who has no id is only there to be looked at, unless it is the first of a team's robots.</summary>
    private static void StandByTheWay(PlayerDisplay player)
    {
        player.ChangeDire(Directions.DownRight);
        player.BoxCollider?.Enabled = false;
    }

    /// <summary>Where the client plays the others they think for themselves, or their feature takes them in hand.</summary>
    private static void WakeUp(PlayerDisplay player, PlayerVo vo)
    {
        var map = MapParser.Instance;
        var team = TeamCopyMode.Instance;
        var ai = player.Controller?.AiController;
        var isShadow = map.MapVo is { type: COPY_MAP, subtype: DEVILME_COPY };
        if (isShadow || map.MapVo is { type: SPECIAL_MAP, subtype: ADVENTURE_COPY } || map.IsGuardMap) ai?.SetAi(true);
        else if (map.MapId == ARENA_MAP) ArenaMode.Instance.setChallenger(player);
        else if (map.MapId == MAP_ID_SHEN_MO_DIAN) ShenMoDianMode.Instance.setChallenger(player);
        else if (map.IsPVPMap)
        {
            if (PVPDuelMode.Instance.IsVSRobot()) PVPDuelMode.Instance.SetEnemy(player);
        }
        else if (team.IsTeamCopyMap || team.IsXiaoLingShi)
        {
            if (!team.IsTeammateRobot) return;
            team.SetDamageVo(vo.Id, player);
            ai?.SetAi(true);
        }
        else if (map.IsZiFuFight) ZiFuFightHelpClass.Instance.playerCreateOver(player);
        else ai?.SetAi(map.IsLuanDouMini);
        if ((isShadow || map.MapId is ARENA_MAP or MAP_ID_SHEN_MO_DIAN) && AppMap.Instance.me is { } me) player.LookAt(me.GoBase.Transform.Position);
    }

    private static void Hide(PlayerDisplay player)
    {
        if (MapControl.isCityMap)
        {
            player.GoBase.SetActive(false);
            player.Controller?.SetGoNameVisible(false);
            player.SetTitleVisible(false);
            return;
        }
        player.GoCloth?.SetActive(false);
        player.GoMount?.SetActive(false);
        HudView.Instance?.PutAway(player.Controller?.GoName, player.Controller?.GoHealth, player.GoTitle);
    }

    private static void BringCompanions(PlayerDisplay player)
    {
        player.ResetAllPet();
        player.ResetGuardDisplay();
        if (player.playerVo is { CanRandomMove: true }) (player.Controller as PlayerControler)?.DoRandomMove();
        player.ResetElfNDisplay();
        player.ResetDancerDisplay();
    }

    private void LoadFollowModeBack(BaseDisplay display)
    {
        if (display is not FollowDisplay { playerVo: { } vo, Controller: { } controler } follow) return;
        if (vo.CurHp == 0 && MeVo.instance.mapId != TrailerMap) controler.DoDeath();
        if (vo.FightSpirit == null && follow.GoCloth is { } body) ModelEffectManager.ShowSpriteColorEffect(body, CopyTint);
        controler.AiController?.SetAi(true);
        if (vo.followMasterId == MeVo.instance.Id && vo.FightSpirit is { } spirit) Present(follow, controler, spirit);
    }

    private const uint TrailerMap = 30001;

    /// <summary>The player's own spirit shows itself before it fights.</summary>
    private static void Present(FollowDisplay follow, BaseControler controler, PWorkFightSpirit spirit)
    {
        controler.Transform.Rotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI);
        controler.AiController?.SetAi(false);
        if (BaseDataMgr.instance.GetDataById<SysFightAwakeVo>(spirit.lvl) is { } row)
            EffectMgr.Instance.CreateMainEffect($"{row.show_effect}", controler.Transform.Position);
        Timers.After(0, () =>
        {
            if (IsThere()) follow.PlayUIShow(() => { if (IsThere()) follow.Controller!.AiController!.SetAi(true); }, true);
        });

        FightAwakeMode.Instance.isZhaoHuan = false;

        bool IsThere() => follow is { GoBase.IsDestroyed: false, Controller.AiController: not null };
    }
}
