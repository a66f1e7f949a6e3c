using System.Collections;
using com.game.module.WildBoss;

namespace com.world.bases;

/// <summary>A place that leads to another map.</summary>
public partial class MapPointDisplay : BaseDisplay
{
    private MapPointController? _mapPointControl;
    private Label? fb_numlbl;

    /// <summary>Where it leads.</summary>
    public uint jumpMapId { get; set; }

    public override void AddScript(SceneObject go)
    {
        base.AddScript(go);
        _mapPointControl = go.GetOrAdd<MapPointController>();
        _mapPointControl.SetDisplay(this);
        Controller!.StartRoutine(showNPCHeadInfo());
    }

    public IEnumerator showNPCHeadInfo()
    {
        yield return Wait.Seconds(1);
        if (Controller == null || HudView.Instance is not { } hud || BaseDataMgr.instance.GetDataById<SysTransPosVo>((uint)Vo!.Id) is not { } row) yield break;
        var over = PointAt("name", 0).Transform;
        Controller.GoName = hud.AddItem(row.name, over, HudView.Type.MapPoint, 18);
        if (row.show) Controller.GoNpcNum = hud.AddItem("player_num", over, HudView.Type.MapPoint, 18);
    }

    /// <summary>Tells how many are at the boss behind it.</summary>
    public void ShowRoleNum(string str)
    {
        if (!fb_numlbl.Exists) fb_numlbl = Controller?.GoNpcNum?.Get<Label>("label");
        fb_numlbl?.Text = str;
    }

    /// <summary>The numbers stand as high as the face of whoever is in the gate.</summary>
    public void MakeWay()
    {
        if (fb_numlbl.Exists) fb_numlbl.Enabled = AppMap.Instance.me?.IsBehind(fb_numlbl.Object) != true;
    }

    public override void Dispose()
    {
        _mapPointControl?.Dispose();
        base.Dispose();
    }
}

/// <summary>Asks who is at the boss behind a map point, for as long as the player sees the point.</summary>
public partial class MapPointController : Component
{
    private const double AskEvery = 2;

    private MapPointDisplay? display;
    private SysTransPosVo? transVO;
    private double time;

    public void SetDisplay(MapPointDisplay d)
    {
        display = d;
        transVO = BaseDataMgr.instance.GetDataById<SysTransPosVo>((uint)(d.Vo?.Id ?? 0));
    }

    public void Dispose()
    {
        display = null;
        transVO = null;
    }

    protected override void OnStep()
    {
        display?.MakeWay();
        if (transVO is not { show: true } || display == null || Clock.Time - time <= AskEvery) return;
        if (Camera.Main?.WorldToViewport(Transform.Position) is not { X: > 0 and < 1, Y: > 0 and < 1 }) return;
        WildBossControl.Instance.RequestBossList(display.jumpMapId);
        time = Clock.Time;
    }
}

/// <summary>The way into a dungeon.</summary>
public partial class CopyPointDisplay : BaseDisplay
{
    public int copyGroupId;
}
