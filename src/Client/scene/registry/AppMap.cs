using com.world.bases.consts;

namespace com.world.bases;

/// <summary>
/// All that is shown in the scene, by kind. It creates nothing: whoever shows an actor registers it here, whoever takes one out of sight
/// calls <see cref="remove"/>, and every new map empties it but for the player at this client.
/// </summary>
public sealed partial class AppMap
{
    private readonly List<BaseDisplay> objectList = [];
    private readonly List<MonsterDisplay> _monsterList = [], _collectionMonsterList = [];
    private readonly List<FollowDisplay> _followList = [];
    private readonly List<ServerNpcDisplay> _serverNpcList = [];
    private readonly List<NpcDisplay> _npcList = [];
    private readonly List<PetDisplay> _petDisplayList = [];
    private readonly List<ElfDisplay> _elfList = [];
    private readonly List<HolyDisplay> _holyList = [];
    private readonly List<TrapDisplay> _trapDisplayList = [];

    public static AppMap Instance { get; } = new();

    /// <summary>The player at this client. It outlives the scene.</summary>
    public MeDisplay? me { get; set; }

    /// <summary>What moves the player at this client, as long as there is a body to move.</summary>
    public static ActionControler? Hero => Instance.me?.Controller is ActionControler { IsDestroyed: false } hero ? hero : null;

    /// <summary>What the hero does by itself. Each body has a new one.</summary>
    public static MeAiController? HeroAi => Hero?.AiController as MeAiController;

    // Each of these stands only once.
    public MonumentDisplay? _MonumentDisplay, _SugarMonumentDisplay, _SaltMonumentDisplay;
    public GuildTemperanceDisplay? GuildTemperance;

    /// <summary>Everybody but the own player, in the order of their coming.</summary>
    public List<BaseDisplay> ObjectList => objectList;

    /// <summary>All players, the own one among them.</summary>
    public List<PlayerDisplay> playerList { get; } = [];

    public List<FollowDisplay> followList => _followList;

    /// <summary>Monsters that can be fought. What is gathered stands in a list of its own.</summary>
    public List<MonsterDisplay> monsterList => _monsterList;

    public List<ServerNpcDisplay> serverNpcList => _serverNpcList;
    public List<NpcDisplay> NpcDisplayList => _npcList;
    public List<PetDisplay> petList => _petDisplayList;
    public List<ElfDisplay> ElfList => _elfList;
    public List<HolyDisplay> HolyList => _holyList;
    public List<TrapDisplay> trapList => _trapDisplayList;

    public void AddDisplay(BaseDisplay temp)
    {
        if (!IsListed(temp.Type)) return;
        if (temp != me) objectList.Add(temp);
        switch (temp.Type)
        {
            case DisplayType.ROLE: playerList.Add((PlayerDisplay)temp); break;
            case DisplayType.FOLLOW: _followList.Add((FollowDisplay)temp); break;
            case DisplayType.NPC: _npcList.Add((NpcDisplay)temp); break;
            case DisplayType.SERVER_NPC: _serverNpcList.Add((ServerNpcDisplay)temp); break;
            case DisplayType.PET: _petDisplayList.Add((PetDisplay)temp); break;
            case DisplayType.ELF: _elfList.Add((ElfDisplay)temp); break;
            case DisplayType.Holy: _holyList.Add((HolyDisplay)temp); break;
            case DisplayType.Trap: _trapDisplayList.Add((TrapDisplay)temp); break;
            case DisplayType.GuildTemperance: GuildTemperance = temp as GuildTemperanceDisplay; break;
            case DisplayType.Monument: PutUp(temp as MonumentDisplay); break;
        }
    }

    /// <summary>A monster whose birth is over: from now on it is found and fought.</summary>
    public void AddMonster(MonsterDisplay display) => ListOf(display).Add(display);

    /// <summary>
    /// Takes an actor out of the scene. Disposing ends it, save that monsters are kept for the next ones of their kind. Answers whether it
    /// was registered.
    /// </summary>
    public bool remove(BaseDisplay? display, bool dispose)
    {
        if (display == null) return false;
        display.IsUsing = false;
        if (display is PlayerDisplay player) playerList.Remove(player);
        if (display is MonsterDisplay monster)
        {
            ListOf(monster).Remove(monster);
            if (dispose) MonsterMgr.Instance.AddMonCache(monster);
        }
        else
        {
            Forget(display);
            if (dispose) display.Dispose();
        }
        return objectList.Remove(display);
    }

    /// <summary>Empties the scene. The own player stays as long as <see cref="me"/> is set.</summary>
    public void dispose()
    {
        _MonumentDisplay = null;
        _SugarMonumentDisplay = null;
        _SaltMonumentDisplay = null;
        GuildTemperance = null;
        playerList.Clear();
        _followList.Clear();
        _monsterList.Clear();
        _collectionMonsterList.Clear();
        _elfList.Clear();
        _holyList.Clear();
        _npcList.Clear();
        _petDisplayList.Clear();
        _serverNpcList.Clear();
        while (objectList is [var first, ..]) remove(first, true);
        if (me != null) playerList.Add(me);
    }

    /// <summary>Nobody in the scene is a target any more; it is about to go.</summary>
    public void stopRender()
    {
        foreach (var display in objectList) display.IsUsing = false;
    }

    /// <summary>Another player signs in, or the link is back: the scene will be built anew, the own player too.</summary>
    [At(Relogin.Scene, Moment.Reconnected)]
    public static void EndAll()
    {
        Instance.me?.Dispose();
        Instance.me = null;
        Instance.dispose();
    }

    private static bool IsListed(int type) => type
        is DisplayType.ROLE or DisplayType.NPC or DisplayType.SERVER_NPC or DisplayType.BOSS or DisplayType.MONSTER or DisplayType.PET
        or DisplayType.FOLLOW or DisplayType.MAP_POINT or DisplayType.Trap or DisplayType.GUARD or DisplayType.ELF or DisplayType.ELFN
        or DisplayType.Monument or DisplayType.GuildTemperance or DisplayType.Holy
        or DisplayType.SUBTYPE_HP or DisplayType.SUBTYPE_MP or DisplayType.SUBTYPE_BAOXIANG or DisplayType.SUBTYPE_BAOXIANGKAI
        or DisplayType.SUBTYPE_MONEY;

    private List<MonsterDisplay> ListOf(MonsterDisplay monster) =>
        monster.MonsterVo?.type is MonsterType.COLLECTION_MONSTER or MonsterType.COLLECTION_MONSTER_MISSION
            ? _collectionMonsterList : _monsterList;

    private void Forget(BaseDisplay display)
    {
        if (display is TrapDisplay trap) _trapDisplayList.Remove(trap);
        if (display is FollowDisplay follow) _followList.Remove(follow);
        if (display is PetDisplay pet) _petDisplayList.Remove(pet);
        if (display is ServerNpcDisplay npc) _serverNpcList.Remove(npc);
        if (display is ElfDisplay elf) _elfList.Remove(elf);
        if (display is HolyDisplay holy) _holyList.Remove(holy);
    }

    private void PutUp(MonumentDisplay? monument)
    {
        if (monument?.title == MonumentDisplay.Champion) _MonumentDisplay = monument;
        else if (monument?.title == MonumentDisplay.Salt) _SaltMonumentDisplay = monument;
        else if (monument != null) _SugarMonumentDisplay = monument;
    }
}
