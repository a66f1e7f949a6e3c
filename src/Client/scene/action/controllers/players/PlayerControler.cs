using System.Numerics;
using com.world.path;

namespace com.world.bases;

/// <summary>
/// Moves a player. Others go where the server says; in towns that the client is to enliven they also stroll about by themselves, and walk off
/// before they are gone.
/// </summary>
public partial class PlayerControler : ActionControler
{
    private const float LeastRest = 5, MostRest = 10, UntilPetsAreThere = 4, LookAgainAfter = 1;

    public bool isDelayRemove;

    public PlayerVo? MePlayerVo => GetMeVo() as PlayerVo;

    protected override void OnCreate() => WaitFor(UntilPetsAreThere);

    // ---- in town -----------------------------------------------------------------------------------------------------

    /// <summary>Strolls to one of the town's people; who is about to leave, to the town's gate.</summary>
    public void DoRandomMove()
    {
        if (!PlayerMgr.IsRandomRun) return;
        var map = MapParser.Instance;
        if (isDelayRemove)
        {
            if (map.copyPointVo is { } gate) Goto(gate.x, gate.z, randomMoveEnd);
        }
        else if (map.npcs is { Count: > 0 } people)
        {
            var someone = people[Randomizer.Range(0, people.Count)];
            Goto(someone.x, someone.z, randomMoveEnd);
        }
    }

    /// <summary>The player leaves the scene; in an enlivened town on its own feet.</summary>
    public void DelayRemove()
    {
        isDelayRemove = PlayerMgr.IsRandomRun;
        if (isDelayRemove) DoRandomMove();
        else RemoveMe();
    }

    /// <summary>Walks to a place of the world around all that stands in between. Without a way the walk is over at once.</summary>
    public void Goto(float x, float z, MoveEndCallback callback)
    {
        var way = AutoRoad.GetAstar().FindPath(Place * TileConstant.TILE_SIZE3D, new Vector2(x, z) * TileConstant.TILE_SIZE3D, 2, true);
        if (way is { Count: > 0 }) SetMovePath(way.ConvertAll(MiddleOf), callback);
        else callback(this);
    }

    public void randomMoveEnd(BaseControler controler) => Timers.After(Randomizer.Range(LeastRest, MostRest), () =>
    {
        if (IsDestroyed) return;
        if (isDelayRemove && Me != null && AppMap.Instance.GetPlayer($"{Me.Vo?.Id}") == Me) RemoveMe();
        else DoRandomMove();
    });

    private void RemoveMe() => PlayerMgr.Instance.removePlayer(Me?.Vo?.Id ?? 0, delay: false, isRemoveLoveFollow: true);

    private static PPath MiddleOf(Vector2 tile) => new() { x = Hundredths(tile.X), y = Hundredths(tile.Y) };

    private static ushort Hundredths(float tile) => unchecked((ushort)(int)((tile + 0.5f) * 100 * TileConstant.TILE_SIZE));

    // ---- pets --------------------------------------------------------------------------------------------------------

    /// <summary>Looks after the own player's pets some time after a player has come.</summary>
    public static void WaitFor(float time) => Timers.After(time, RevivePets);

    /// <summary>Revives those that have come. While some are missing, one further look is due, however many they are.</summary>
    private static void RevivePets()
    {
        var isOneMissing = false;
        foreach (var pet in AppMap.Instance.me?.PetList.ToArray() ?? [])
        {
            if (pet is { IsUsing: true, isLoading: true }) pet.talentSkillController?.BeginRelive();
            isOneMissing |= pet is { IsUsing: false, isLoading: false };
        }
        if (isOneMissing) Timers.Named(nameof(RevivePets), LookAgainAfter, RevivePets);
    }
}
