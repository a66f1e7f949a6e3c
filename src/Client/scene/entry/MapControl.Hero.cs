using System.Numerics;
using com.world.bases.consts;
using static com.game.consts.MapTypeConst;

namespace com.world.bases;

// The player at this client comes into the scene.
public sealed partial class MapControl
{
    private const float OffTheMap = 2_000_000;
    private const float StepAside = 0.9f;
    private const int WaysAside = 22, DegreesAWay = 10;

    /// <summary>The camera that follows the player, also while a panel that fills the screen has switched it off. Each scene brings its own.</summary>
    public MyCamera? MyCamera => Camera.Main?.Object.GetOrAdd<MyCamera>() ?? MyCamera.Instance;

    /// <summary>Takes the player's display over from the last scene, or builds it anew when there is none or its body has to change.</summary>
    public void CreateMe(bool isFirstIntoScene)
    {
        var (me, vo) = (AppMap.Instance.me, MeVo.instance);
        var wasChanged = vo.ChangedBody;
        DisplayCreater.InitMeVoChange(vo);
        if (me is { Controller: not null, GoCloth: { IsDestroyed: false } } && !wasChanged && !vo.ChangedBody && !me.NeedChangeSpirit) TakeAlong(me);
        else BuildMe(vo);
    }

    private void BuildMe(MeVo vo)
    {
        StandAtTheStart(vo);
        var place = new Vector3(vo.X, 0, vo.Y);
        if (vo.mapId == ZIFU_FIGHT)
        {
            vo.X = OffTheMap;
            vo.Y = OffTheMap;
        }
        if (NpcDialogView.Instance.npcDisPlay == Vector3.Zero) MyCamera?.CreateInit(place, true);
        AppMap.Instance.me?.Dispose();
        AppMap.Instance.me = null;
        vo.ModelLoadCallBack = LoadMeCallBack;
        vo.IsUnbeatable = false;
        DisplayCreater.CreateMe(vo);
    }

    /// <summary>A dungeon that has only just begun is entered where its map says.</summary>
    private static void StandAtTheStart(MeVo vo)
    {
        var map = MapParser.Instance;
        if (map.MapVo?.type != COPY_MAP || vo.monWave != 0) return;
        if ((map.comeInPhaseType == ComeInAtBornPoint ? map.bronPointVo : map.startPointVo) is { } point)
        {
            vo.X = point.x;
            vo.Y = point.z;
        }
    }

    private void LoadMeCallBack(BaseDisplay display)
    {
        MeVo.instance.ModelLoadCallBack = null;
        if (display is not MeDisplay me) return;
        PlayerMgr.InitPlayerHud(me);
        me.Controller?.GoNumber = HudView.Instance?.AddItem((me.GoBase.Find("name") ?? new("name", me.GoBase)).Transform);
        InitMePos();
        MyCamera?.Init();
        me.Controller?.AiController?.SetAi(false);
        ChangeSceneOk();
    }

    private void TakeAlong(MeDisplay me)
    {
        var (controler, map) = (me.Controller!, MapParser.Instance);
        controler.Object.SetActive(true);
        if (!map.IsPVPMap) me.ChangeDire(Directions.Right);
        controler.ACTControler?.SetImmediately("idel");
        me.NoBeFind = false;
        PlayerMgr.InitPlayerHud(me);
        me.InitHealthView();
        me.setVisible(true, false);
        me.ShowEffectMountStar = false;
        InitMePos();
        Mount(me, map.IsShowMount && !MeVo.instance.ChangedBody);
        MyCamera?.InitPos();
        if (controler is ActionControler walker)
        {
            walker.MoveSpeedRadio = 1;
            walker.StopWalk(true);
        }
        me.ResetSkillController();
        controler.ShowBuffEffect(); // they went with the last scene
        me.CheckWeaponVisible();
        me.ShowFootShadow(true);
        me.ChangeMedalPosition();
        me.ClearController();
        me.CreateFightSpirit();
        TestLog("8");
        ChangeSceneOk();
    }

    private static void Mount(MeDisplay me, bool canRide)
    {
        var vo = MeVo.instance;
        if (!canRide)
        {
            me.DisposeMount(modelUrl: null, mappingUrl: null);
            me.ShowHideWeapon(true);
            return;
        }
        if (me.GoMount.Exists) me.AddMount(false);
        else me.CreateMount(vo.mountUrl, vo.mountMapping);
        me.ShowEffectMountStar = true;
    }

    public void InitMePos()
    {
        if (AppMap.Instance.me is not { } me) return;
        var (vo, map) = (MeVo.instance, MapParser.Instance);
        StandAtTheStart(vo);
        me.Pos(vo.X, vo.Y);
        ShowName(me, map.NeedSyn);
        if (vo.mapId != GoldHit_MAP) Moments.Run<HeroPlaced>();
        if (map.MapVo?.type == CITY_MAP) StepOffTransferPoint(me);
        ClickEventHandler.HitMapPoint = AppMap.Instance.CheckTransformPos(me.Controller?.Transform.Position ?? default) != null; // he has not walked into it
        if (map.NeedSyn) RoleMode.Instance.SendStatuChange();
        InitMeDir();
    }

    /// <summary>Among others the player has a name.</summary>
    private static void ShowName(MeDisplay me, bool isAmongOthers)
    {
        if (me.Controller is not { } controler) return;
        controler.SetGoNameVisible(isAmongOthers);
        me.SetTitleVisible(isAmongOthers);
        if (isAmongOthers) MeVo.instance.UpdateTitleInfo();
    }

    /// <summary>Whoever arrives on a transfer point would be sent on at once.</summary>
    private static void StepOffTransferPoint(MeDisplay me)
    {
        var at = me.Controller?.Transform.Position ?? default;
        if (AppMap.Instance.CheckTransformPos(at) == null) return;
        for (var way = 1; way <= WaysAside; way++)
        {
            var (sin, cos) = MathF.SinCos(way * DegreesAWay * Angles.ToRadians);
            var aside = at + new Vector3(cos, 0, sin) * StepAside;
            if (!MapParser.Instance.isCanMove(aside.X, aside.Z)) continue;
            me.Pos(aside.X, aside.Z);
            return;
        }
    }

    /// <summary>The player looks at the nearest monster, or else at the middle of the map.</summary>
    public void InitMeDir()
    {
        if (AppMap.Instance.me is not { Controller: { } controler } me || MapParser.Instance.mapDataVo is not { } map) return;
        var monster = map.GetNearestMonsterPosition(controler.Transform.Position);
        me.LookAt(monster != Vector3.Zero ? monster : new(TileConstant.ToWorld(map.tileCol / 2), 0, TileConstant.ToWorld(map.tileRow / 2)));
    }
}
