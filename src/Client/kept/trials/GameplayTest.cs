using com.world.path;

namespace com.game.module.test;

/// <summary>Things to do to the running game while trying something out: scripts call them, B shows a trial's reward, and N lets a number rise.</summary>
public sealed class GameplayTest : Component
{
    private const int TrialGuide = 27;
    private const double createMonsterCD = 0.5;
    private static readonly uint[] monsterIDs = [930000, 930200, 930100, 910000, 809275];
    private static double begin;

    private ulong ID_KEY = 520;
    private double lastCreateMonsterTime;

    public List<MonsterDisplay> monsterList { get; } = [];

    /// <summary>Measures how long something takes, in real time.</summary>
    public static void BeginTime() => begin = Clock.RealTime;

    public static void CountTime(string str) => Log.Info($"{str} time:{(Clock.RealTime - begin) * 1000:0} ms");

    /// <summary>Puts some monster where the player stands.</summary>
    public void CreateMonster()
    {
        if (AppMap.Instance.me?.Controller is not { } me) return;
        var vo = new MonsterVo
        {
            job = 10, Id = ID_KEY++, monsterId = monsterIDs[Randomizer.Range(0, monsterIDs.Length)],
            Name = LanguageManager.GetWord("GameplayTest_100"), X = me.Transform.Position.X, Y = me.Transform.Position.Z,
        };
        vo.AttPMin = 1;
        vo.AttPMax = 1;
        vo.AttMMin = 1;
        vo.AttMMax = 1;
        vo.CurHp = vo.Hp = 100000;
        if (DisplayCreater.CreateMonster(vo) is { } display) monsterList.Add(display);
    }

    /// <summary>Calls all monsters of the trial to the player.</summary>
    public void OnRandomMove()
    {
        if (AppMap.Instance.me?.Controller is not { } me) return;
        foreach (var monster in monsterList.AsEnumerable().Reverse())
            AutoRoad.moveTo(monster.Controller as ActionControler, me.Transform.Position);
    }

    public void DoGuide() => GuideScriptManager.Instance.BeginScript(TrialGuide);

    public void TestTuple()
    {
        var pair = new Tuple_Old<int, string>(1, "two");
        var three = new Tuple_Old<int, string, float>(1, "two", 3);
        Log.Info($"{pair.item1} {pair.item2}, {three.item1} {three.item2} {three.item3}");
    }

    /// <summary>Does nothing; <see cref="CreateMonster"/> does.</summary>
    public void AddRandomMonster() { }

    protected override void OnStep()
    {
        if (Input.WentDown(Key.B) && Clock.Time - lastCreateMonsterTime > createMonsterCD)
        {
            lastCreateMonsterTime = Clock.Time;
            FiveRefineRewardView.Instance.OpenView(new DungeonTrialRewardMsg_8_42 { info = new() { energyCost = 500, grade = 3, mapid = 93001, wave = 3, waveSum = 2 } });
        }
        if (Input.IsHeld(Key.N) && AppMap.Instance.me is { } me)
            HeadInfoItemManager.Instance.ShowHeadInfoByTarget(me, HeadInfoItemType.MP, "-167845", -1, 4, 1, 1, 32, isMe: true);
    }
}
