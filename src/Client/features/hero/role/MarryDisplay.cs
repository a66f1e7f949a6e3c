using System.Numerics;

namespace com.game.module.Role;

/// <summary>A couple on its wedding cruise: one of them rides, and the cruise's AI keeps the other on the seat behind.</summary>
public sealed partial class MarryDisplay : RoleDisplay
{
    public const uint MARRY_MOUNT_ID = 20008;
    private const uint StartOfRoute = 1;

    private MarryCruiseAiController? m_MarryAI;

    public PMapRole? m_RoleA, m_RoleB;

    /// <summary>The point of the route where the cruise is taken up.</summary>
    public uint m_pos = StartOfRoute;

    public RoleDisplay? m_RoleDisplayB { get; private set; }

    public void CreateMarry(PMapRole RoleA, PMapRole? RoleB, uint pos, Action<SceneObject>? loadInitCallBack)
    {
        m_RoleA = RoleA;
        m_RoleB = RoleB;
        m_pos = pos;
        modelControl = loadInitCallBack;
        var look = LookOf(RoleA.job, RoleA.weapon, RoleA.weaponStar, RoleA.fashion, RoleA.fashionStar, RoleA.wing, RoleA.wingAwakeLevel);
        if (look == null) return;
        if (BaseDataMgr.instance.GetDataById<SysLoveCarVo>(StartOfRoute) is { pos: [[var x, var y, ..], ..] })
        {
            look.X = x * TileConstant.TILE_SIZE;
            look.Y = y * TileConstant.TILE_SIZE;
        }
        look.ModelLoadCallBack = LoadModelCallBack;
        SetVo(look, true);
    }

    public override void AddScript(SceneObject go)
    {
        go.SetLayer(Layers.Default);
        var controler = Control(go.Add<ActionControler>());
        m_MarryAI = go.Add<MarryCruiseAiController>();
        m_MarryAI.Cruisen = m_pos;
        m_MarryAI.ActionController = controler;
        m_MarryAI.m_MarryDisplay = this;
        Place(go, new(Vo!.X, 0, Vo.Y), 1);
        HandOver(go);
    }

    public override void LoadModelCallBack(BaseDisplay temp)
    {
        IsCheckShowMount = false; // nobody else rides at a wedding
        ChangeMount(MARRY_MOUNT_ID, 1);
        if (m_RoleB is not { } partner) return;
        m_RoleDisplayB = new();
        m_RoleDisplayB.CreateRole(
            partner.job, partner.weapon, partner.weaponStar, partner.fashion, partner.fashionStar, partner.wing, partner.wingAwakeLevel, Seat);
    }

    public override void Dispose()
    {
        m_RoleDisplayB?.Dispose();
        m_RoleDisplayB = null;
        base.Dispose();
    }

    private void Seat(SceneObject partner)
    {
        var controler = partner.Add<ActionControler>();
        m_RoleDisplayB!.Controller = controler;
        controler.Me = this;
        m_MarryAI!.m_MarryA = this;
        m_MarryAI.m_MarryB = m_RoleDisplayB;
        partner.SetLayer(Layers.Default);
        partner.SetParent(null);
        Place(partner, Vector3.Zero, 1);
    }
}
