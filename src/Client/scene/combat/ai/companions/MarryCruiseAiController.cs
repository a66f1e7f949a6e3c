using System.Numerics;

namespace com.world.bases;

/// <summary>Drives the wedding float along its route. The first spouse rides it, the second is kept on the seat behind.</summary>
public partial class MarryCruiseAiController : AiControllerBase
{
    private const uint Float = 20008;
    private const int SpeedAtFirst = 1944;

    private Every start = new(0.5f);
    private SceneObject? seat;

    [NotStored] public ActionControler? ActionController;
    [NotStored] public MarryDisplay? m_MarryDisplay;
    [NotStored] public RoleDisplay? m_MarryA, m_MarryB;

    public int m_MoveSpeed = 400;

    /// <summary>The next row of the route.</summary>
    public uint Cruisen = 1;

    private bool CarriesHero => m_MarryDisplay is { } couple && (couple.m_RoleA?.id == MeVo.instance.Id || couple.m_RoleB?.id == MeVo.instance.Id);

    protected override void OnStart() => ActionController?.ChangeSpeed(SpeedAtFirst);

    protected override void OnStep()
    {
        if (m_MarryA is { GoMount: { IsDestroyed: false } mount } first && m_MarryB is { GoBase.IsDestroyed: false } second) Seat(first, second, mount);
        if (ActionController is { IsWalking: false } && start.IsDue()) MarryCruiseStart();
    }

    private void Seat(RoleDisplay first, RoleDisplay second, SceneObject mount)
    {
        if (!seat.Exists) seat = BaseDataMgr.instance.GetDataById<SysMount>(Float) is { } row ? mount.Find(row.bone_path1) : null;
        if (seat == null) return;
        second.GoBase.Transform.Position = seat.Transform.Position;
        second.GoBase.Transform.Rotation = first.GoBase.Transform.Rotation;
        if (first.Controller?.ACTControler is { CurClipName: { } clip } leads && second.Controller?.ACTControler is { } follows
            && follows.CurClipName != clip)
        {
            second.Controller.Enabled = false;
            follows.MountAnimation = leads.MountAnimation;
            follows.MountType = leads.MountType;
            follows.SetImmediately(clip);
        }
        if (CarriesHero) AppMap.Instance.me?.GoBase.Transform.Position = seat.Transform.Position; // the camera follows the hidden hero
    }

    /// <summary>Puts the float on the first point of its route; from there each arrival leads on.</summary>
    public void MarryCruiseStart()
    {
        if (m_MarryDisplay is not { } couple || ActionController == null) return;
        Cruisen = couple.m_pos;
        if (PointOf(Cruisen) is { } first) couple.Pos(first.X, first.Z);
        MarryCruiseNextPos(ActionController);
    }

    public void MarryCruiseNextPos(BaseControler c)
    {
        ActionController?.ChangeSpeed(m_MoveSpeed);
        if (PointOf(Cruisen++) is { } next) c.MoveTo(next.X, next.Z, MarryCruiseNextPos, false);
        else MarryCruiseEnd();
    }

    public void MarryCruiseEnd()
    {
        if (CarriesHero) LetHeroOff();
        m_MarryDisplay?.Dispose();
        m_MarryA = null;
        m_MarryB = null;
    }

    public static void TakeHeroAboard() => ShowHero(false);

    public static void LetHeroOff() => ShowHero(true);

    private static void ShowHero(bool isOnFoot)
    {
        MeVo.instance.IsMarryCruise = !isOnFoot;
        if (AppMap.Instance.me is not { GoBase.IsDestroyed: false } hero) return;
        hero.GoBase.Transform.Position = hero.Place with { Y = 0 };
        hero.GoBase.SetActive(isOnFoot);
        hero.SetTitleVisible(isOnFoot);
        if (hero.Controller?.GoName is { IsDestroyed: false } name) name.SetActive(isOnFoot);
        if (hero.Controller?.GoNumber is { IsDestroyed: false } bar) bar.SetActive(isOnFoot);
        if (hero.GoMount.Exists) hero.GoMount.SetActive(isOnFoot);
    }

    private static Vector3? PointOf(uint row) =>
        BaseDataMgr.instance.Find<SysLoveCarVo>(row)?.pos is [[var x, var y, ..], ..]
            ? new Vector3(x, 0, y) * TileConstant.TILE_SIZE : null;
}
