using Lanternvale.PracticeServer;
using Lanternvale.PracticeServer.Map;

namespace Lanternvale.Roads;

/// <summary>Roads with fights in them: whom to meet, and how to strike.</summary>
public abstract class FightingRoad : Road
{
    protected const uint Meadow = 10001, DrillYard = 20090;

    /// <summary>The talent by which a pet lends its shape.</summary>
    protected const uint SwapPlaces = 51001;

    protected static ActionControler MyBody => (ActionControler)AppMap.Instance.me!.Controller!;

    protected static SkillController MySkills => MyBody.SkillController!;

    protected static int StateOf(BaseDisplay actor) => actor.Controller!.ACTControler!.State;

    protected static float Apart(Vector3 a, Vector3 b) => com.world.bases.Ground.Distance(a, b);

    protected static float Away(BaseDisplay actor) => Apart(Here, actor.Place);

    /// <summary>A step to the right on the screen, and one up.</summary>
    protected static readonly Vector3 Right = Vector3.Normalize(new(1, 0, 1)), Up = Vector3.Normalize(new(-1, 0, 1));

    /// <summary>A cell of the map's drawing, by column and row.</summary>
    protected static Vector3 InYard(int column, int row) => Cell(column, row, rows: 44);

    protected static Vector3 OnMeadow(int column, int row) => Cell(column, row, rows: 39);

    protected static Vector3 InTown(int column, int row) => Cell(column, row, rows: 40);

    /// <summary>For a stage: the hero enters at this place.</summary>
    protected static Action<Hero> At(Vector3 place) => hero => (hero.X, hero.Y) = ((ushort)TileOf(place).X, (ushort)TileOf(place).Y);

    /// <summary>A hero of level 25 on the meadow, with no monster and at most one other player.</summary>
    protected void OnEmptyField(int job = 1, bool keepsFolk = false, uint[]? wearing = null, Action<Hero>? stage = null) =>
        AsBeginner(job, Meadow, level: 25, stage: hero =>
        {
            At(new(25, 0, 20))(hero);
            foreach (var piece in wearing ?? []) hero.Goods.Wear(hero.Goods.Make(piece));
            stage?.Invoke(hero);
            var field = hero.World.Places[Meadow];
            field.Beasts.Clear();
            field.Folk.RemoveAll(one => !keepsFolk || one != field.Folk[0]);
        });

    /// <summary>The nearest monster of a kind, as soon as one can be fought.</summary>
    protected MonsterDisplay Nearest(uint kind) =>
        Await(() => AppMap.Instance.monsterList.Where(monster => monster.Monster!.monsterId == kind && monster.IsAlive).MinBy(Away), kind);

    /// <summary>The server calls a monster so far to the right of the hero and above it.</summary>
    protected MonsterDisplay Summon(uint kind, float right = 1.5f, float up = 0)
    {
        Until(() => MonsterMgr.Instance.GetCurrentMonster($"{Me.mapId}") == null, 10); // it is not to queue behind those of the map
        var beast = Hero.Place!.Spawn(kind, TileOf(Here + Right * right + Up * up));
        return Await(() => AppMap.Instance.GetMonster($"{beast.Id}"), kind);
    }

    /// <summary>Presses the key of the plain blow again and again.</summary>
    protected void StrikeUntil(Func<bool> done, float seconds = 30, [System.Runtime.CompilerServices.CallerArgumentExpression(nameof(done))] string said = "")
    {
        Trip.ForgetOutcome();
        for (var until = Clock.RealTime + seconds; !done(); Trip.Hand.Press(Key.J))
            if (Clock.RealTime > until) Fail($"not so after {seconds} s of blows: {said}");
    }

    /// <summary>The hero gets a pet with this talent, which casts it.</summary>
    protected PetDisplay CastTalent(uint talent)
    {
        var (self, kind) = (AppMap.Instance.me!, BaseDataMgr.instance.GetDataListByType<SysTrumpVo>()[0]);
        Me.AddLingBaoVO(new Gifted(talent) { Id = kind.unikey, attr = Hero.Sheet().attr, pTrump = new() { trumpId = kind.unikey, grade = 1 } });
        self.ResetAllPet();
        Expect(() => self.PetList is [{ isLoading: true, isCreatedModeSucced: true }]);
        Open(() => self.PetList[0].Controller!.SkillController!.RequestUseTrumpSkill(false));
        return self.PetList[0];
    }

    /// <summary>How often the server has had this request since the last deed.</summary>
    protected int TimesSent(string request) => Trip.Requests.Count(sent => sent == request);

    private static Vector3 Cell(int column, int row, int rows) => new Vector3(rows * Right.X, 0, 0) + Right * (column + 0.5f) + Up * (rows - row - 0.5f);

    private static Vector2 TileOf(Vector3 place) => new(TileConstant.ToTile(place.X), TileConstant.ToTile(place.Z));

    private MonsterDisplay Await(Func<MonsterDisplay?> find, uint kind)
    {
        Trip.Await(4 * Soon, () => find() is { IsBorning: false, Controller.AiController: not null } found
            && AppMap.Instance.monsterList.Contains(found) ? null : $"no monster {kind} comes");
        return find()!;
    }

    private sealed class Gifted(uint talent) : TrumpVo
    {
        public override uint talentSkill => talent;
    }
}
