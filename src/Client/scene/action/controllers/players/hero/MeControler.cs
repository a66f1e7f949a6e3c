using System.Numerics;
using com.game.module.Mount;
using com.game.module.Meditation;
using com.game.module.Skill;

namespace com.world.bases;

/// <summary>
/// Moves the player at this client: by joystick and keys, by taps, and along ways. The other parts of the class hold the keys, the taps, the
/// gestures for a roll, the arrow at the feet and the stories that begin where the player arrives.
/// </summary>
public partial class MeControler : PlayerControler
{
    private const double CITY_POSITION_SYNC_INTERVAL = 0.25, MeditationPause = 5, PotionPause = 1;

    private double _curSyncTime, nextStopTime, nextCheckTime;
    private (ushort X, ushort Y) sent;

    /// <summary>The joystick or the keys want the player to go there: a direction on the screen, or nothing.</summary>
    public Vector2 MoveDirAngle { get; set; }

    /// <summary>The camera that shows the scene.</summary>
    private static Camera? Eye => MyCamera.Instance is { IsDestroyed: false } camera ? camera.Get<Camera>() : null;

    public override void Execute()
    {
        MouseClick();
        CheckHit();
        if (IsDestroyed) return; // a tap may lead to another scene
        base.Execute();
        ReportTile();
    }

    private void CheckHit()
    {
        if (!ClickEventHandler.IsHit()) return;
        StopWalk(true);
        ClickEventHandler.Call();
    }

    /// <summary>Tells the server which tile the player stands on. In towns, where everybody runs about, it is told less often.</summary>
    private void ReportTile()
    {
        if (MapParser.Instance is not { NeedSyn: true, MapVo: { } map }) return;
        if (map.can_ride && Clock.Time < _curSyncTime) return;
        _curSyncTime = Clock.Time + CITY_POSITION_SYNC_INTERVAL;
        var tile = ((ushort)TileConstant.ToTile(Transform.Position.X), (ushort)TileConstant.ToTile(Transform.Position.Z));
        if (tile == sent) return;
        sent = tile;
        MapMode.Instance.SendRolePoint(tile.Item1, tile.Item2);
    }

    // ---- walking -----------------------------------------------------------------------------------------------------

    /// <summary>Who walks for a while rides again.</summary>
    public override void Move()
    {
        if (IsWalking && ACTControler is { State: ActionState.IDLE or ActionState.RUN } && !MapMode.IsChangingScene) MountMode.Instance.MountReset();
        else MountMode.Instance.MountResetTime();
        base.Move();
        DiggingHint.Check(this);
    }

    /// <summary>A held stick never ends at a point: the next one follows from it.</summary>
    public override void MoveForward()
    {
        var isSteered = (PadJoystick.IsPressed || IsPressedMoveButton) && !MapMode.InStory;
        if (IsAtTarget && !isSteered)
        {
            if (!MoveFromPath(this)) StopWalk(true);
            return;
        }
        var place = Place;
        Forward();
        if (Place == place && Clock.Delta > 0 && IsWalking && !isSteered) GoAround();
    }

    /// <summary>Only stories lead the player over closed ground.</summary>
    protected override Vector2 StepTo(Vector2 next) => MapMode.InStory ? next : AutoRoad.GetAstar().Step(Place, next);

    public override void Forward()
    {
        base.Forward();
        if (!IsWalking) AutoRoad.ForgetErrand();
        MeAiController.ResetSleepTime();
        if (MeditationMode.Instance.IsOnMeditation && Clock.Time > nextStopTime)
        {
            nextStopTime = Clock.Time + MeditationPause;
            MeditationControl.Instance.Rise();
        }
        PlayHeroArriveStory();
    }

    // ---- each frame --------------------------------------------------------------------------------------------------

    public override void Render()
    {
        base.Render();
        if (MapMode.InStory)
        {
            IsPressedMoveButton = false;
            return;
        }
        if (MeVo.instance.IsCharm()) return;
        if (MapParser.Instance.MapVo is { type: not MapTypeConst.CITY_MAP }) CheckReduceSpeed();
        Guide();
        Steer();
    }

    public void CheckAutoEatHpMp()
    {
        if (Clock.Time <= nextCheckTime) return;
        nextCheckTime = Clock.Time + PotionPause;
        SkillMode.Instance.CheckAutoEatHpMp();
    }

    /// <summary>Some traps slow down whoever stands in them; out of them all, the player is as fast as before.</summary>
    private void CheckReduceSpeed()
    {
        foreach (var trap in AppMap.Instance.trapList)
        {
            if (trap.trapController?.CheckAndReduceSpeed() != true) continue;
            Me?.StartShowModelBeAttackedEffect();
            return;
        }
        MoveSpeedRadio = 1;
    }
}
