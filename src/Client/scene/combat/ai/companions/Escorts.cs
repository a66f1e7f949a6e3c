using System.Numerics;

namespace com.world.bases;

/// <summary>Leads whoever a task sends along after the hero.</summary>
public partial class ConvoyAiController : AiControllerBase
{
    private const string Actions = "100001";

    private Every step = new(0.5f);

    /// <summary>It is on its way.</summary>
    public bool Move { get; set; }

    public void SetMoveSpeed(uint speed) => MeController?.ChangeSpeed((int)speed);

    protected override void OnStart() => MeController?.ACTControler?.InitAnimation(Actions);

    protected override void OnStep()
    {
        if (!step.IsDue()) return;
        Move = AppMap.Instance.me is { } hero && hero.Place != Transform.Position;
        if (!Move) return;
        AutoRoad.moveTo(MeController, AppMap.Instance.me!.Place, 1);
        MeController?.ACTControler?.SetState(ActionState.RUN);
    }
}

/// <summary>Leads the elf of the hero's convoy and tells the server where it is. Those of others go where the server says.</summary>
public partial class ElfAiController : AiControllerBase
{
    private const int Speed = 5388;
    private const float Near = 2;

    private Every step = new(1);
    private (ushort X, ushort Y) sent;

    [NotStored] public ElfVo? ElfVo;

    /// <summary>It is on its way.</summary>
    public bool Move { get; set; }

    protected override void OnStart() => MeController?.ChangeSpeed(Speed);

    protected override void OnStep()
    {
        if (ElfVo?.Id != MeVo.instance.Id || !step.IsDue()) return;
        var place = Transform.Position;
        var tile = ((ushort)TileConstant.ToTile(place.X), (ushort)TileConstant.ToTile(place.Z));
        if (tile != sent)
        {
            sent = tile;
            MapMode.Instance.SendElfPoint(sent.X, sent.Y);
        }
        Move = AppMap.Instance.me is { } hero && Vector3.Distance(hero.Place, place) > Near;
        if (Move) AutoRoad.moveTo(MeController, AppMap.Instance.me!.Place, 2);
    }
}
