using System.Globalization;

namespace com.world.bases;

/// <summary>
/// Shows the monsters, up to ten a second. The other parts of the class are a monster's birth and the rest of those that others of their
/// kind will need again.
/// </summary>
public sealed partial class MonsterMgr : BaseMode<MonsterMgr>
{
    /// <summary>There is another boss now, or none.</summary>
    public const int EventBossUpdate = 1;

    private const float UsualDelay = 0.1f, GoldDelay = 1;

    /// <summary>Who waits on which map, the next one first.</summary>
    private readonly Dictionary<string, List<MonsterVo>> _monsterVoList = [];
    private Pace _pace;

    /// <summary>Off while a story holds the stage: no monster does anything by itself.</summary>
    [OfPlayer(true)] public static bool CanSetAi { get; set; } = true;

    /// <summary>Monsters of this scene that have not been struck down.</summary>
    public int LiveMonsterNumber { get; set; }

    public int PositionIndex { get; set; }
    public int WoodIndex { get; set; }

    public MonsterVo? BossVo
    {
        get;
        set
        {
            field = value;
            DataUpdate(EventBossUpdate);
        }
    }

    private float delay => MapParser.Instance.IsGoldCopy ? GoldDelay : UsualDelay;

    public void addMonster(string mapId, MonsterVo? monster)
    {
        if (monster == null || mapId == "") return;
        if (!_monsterVoList.TryGetValue(mapId, out var waiting)) _monsterVoList[mapId] = waiting = [];
        if (monster.monsterId == MapTypeConst.GUARD_BOSS_MONSTER_ID) waiting.Insert(0, monster);
        else waiting.Add(monster);
        if (monster.MonsterVO?.quality == MonsterConst.TypeBoss) BossVo = monster;
        LiveMonsterNumber++;
    }

    /// <summary>One less is alive, however often its death is told.</summary>
    public void CountDeath(MonsterVo monster)
    {
        if (!monster.isDie) LiveMonsterNumber--;
        monster.isDie = true;
    }

    /// <summary>Takes a monster out, shown or waiting.</summary>
    public void RemoveMonster(string id)
    {
        if (id == "") return;
        if (AppMap.Instance.GetMonster(id) is { } display)
        {
            var isBoss = display.MonsterVo?.quality == MonsterConst.TypeBoss;
            if (isBoss) StatisLog.BossDead();
            AppMap.Instance.remove(display, true);
            if (isBoss) BattleMode.Instance.DoMonsterDeath();
            GuardMode.Instance.MonsterDeath();
            return;
        }
        if (!_monsterVoList.TryGetValue(MapParser.Instance.MapKey, out var waiting) || waiting.Find(monster => Is(monster, id)) is not { } monster) return;
        if (monster.MonsterVO?.quality == MonsterConst.TypeBoss) BossVo = null;
        waiting.Remove(monster);
    }

    /// <summary>A monster that waits.</summary>
    public MonsterVo? GetMonster(string mapId, string monsterId) => _monsterVoList.GetValueOrDefault(mapId)?.Find(monster => Is(monster, monsterId));

    public MonsterVo? GetCurrentMonster(string mapId) => _monsterVoList.GetValueOrDefault(mapId)?.FirstOrDefault();

    /// <summary>A monster that is shown.</summary>
    public MonsterVo? GetMonster(string id) => AppMap.Instance.GetMonster(id)?.Monster;

    public MonsterVo? GetMonsterWithConfigId(string id) =>
        id == "" ? null : AppMap.Instance.monsterList.Find(display => display.MonsterVo is { } kind && $"{kind.id}" == id)?.Monster;

    public void start()
    {
        if (_pace.IsRunning) return;
        _pace.Start();
        PositionIndex = 0;
        WoodIndex = 0;
    }

    [At(ClearingScene.Monsters)]
    public void stop()
    {
        _pace.Stop();
        _monsterVoList.Clear();
        _monCache.Clear();
        LiveMonsterNumber = 0;
    }

    /// <summary>Shows the next one. A bad record is logged and holds up nobody else.</summary>
    [At(EveryTick.Monsters)]
    public void execute()
    {
        if (!_pace.IsDue(delay) || !_monsterVoList.TryGetValue(MapParser.Instance.MapKey, out var waiting) || waiting is not [var next, ..]) return;
        waiting.RemoveAt(0);
        if (next.isDie || AppMap.Instance.GetMonster($"{next.Id}") != null) return;
        try
        {
            next.ModelLoadCallBack = LoadMonsterCallBack;
            DisplayCreater.CreateMonster(next);
        }
        catch (Exception error) { Log.Error("-execute() 添加怪物到场景出错,reason:" + error); }
    }

    private static bool Is(MonsterVo monster, string id) => ulong.TryParse(id, CultureInfo.InvariantCulture, out var number) && monster.Id == number;
}
