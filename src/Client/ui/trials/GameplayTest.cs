using com.world.path;

namespace com.game.module.test;

/// <summary>Things to do to the running game while trying something out: scripts call them, and N lets a number rise over the player.</summary>
public sealed class GameplayTest : Component
{
    private static readonly uint[] monsterIDs = [930000, 930200, 930100, 910000, 809275];
    private static double begin;

    private ulong ID_KEY = 520;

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
        (vo.AttPMin, vo.AttPMax, vo.AttMMin, vo.AttMMax) = (1, 1, 1, 1);
        vo.CurHp = vo.Hp = 100000;
        if (DisplayCreater.CreateMonster(vo) is { } display) monsterList.Add(display);
    }

    /// <summary>Calls all monsters of the trial to the player.</summary>
    public void OnRandomMove()
    {
        if (AppMap.Instance.me?.Controller is not { } me) return;
        foreach (var monster in monsterList.AsEnumerable().Reverse())
            AutoRoad.moveTo(monster.Controller as ActionControler, me.Transform.Position, 0, null, false);
    }

    protected override void OnStep()
    {
        if (Input.IsHeld(Key.N) && AppMap.Instance.me is { } me)
            HeadInfoItemManager.Instance.ShowHeadInfoByTarget(me, HeadInfoItemType.MP, "-167845", -1, 4, 1, 1, 32, isMe: true);
    }
}
