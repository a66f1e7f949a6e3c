using System.Numerics;

namespace com.game.vo;

/// <summary>
/// An actor that can fight or be fought. The other parts of the class hold its attributes, what its state allows, its buffs and its skills.
/// </summary>
public partial class BaseRoleVo : DisplayVo
{
    /// <summary>Health or state have changed.</summary>
    public const int DATA_HP_UPDATE = 1;

    private const float TilesPerUnit = 1.6070609f;

    /// <summary>Who hears of changes; the actor's visible object puts itself here. A new record can take the old one's listeners over.</summary>
    public Listeners<Action<int>> DataUpdatedHandler = new();

    public uint mapId { get; set => Write(ref field, value); }
    public uint guildId { get; set => Write(ref field, value); }
    public uint servId { get; set => Write(ref field, value); }
    public bool isDie;

    /// <summary>Scripts may note them; the fight asks the skills.</summary>
    public float attackTime, attackDistance;

    public virtual int Level { get; set => Write(ref field, value); }
    public virtual int RebirthLevel { get; set => Write(ref field, value); }

    /// <summary>Combat power.</summary>
    public ulong FightPoint { get; set => Write(ref field, value); }

    /// <summary>What moves the actor. The visible object sets it.</summary>
    public virtual ActionControler? Controller { get; set; }

    /// <summary>What the actor has dealt.</summary>
    public CacheDamageVo? CacheDamageVo { get; set; }

    // ---- being hit ------------------------------------------------------------------------------------------------

    /// <summary>Health before the last hit.</summary>
    public ulong lastHp;

    /// <summary>A share of the damage dealt, when between 0 and 1: copies of an actor are weaker.</summary>
    public float damage_per = 1;

    /// <summary>How far a hit throws the actor back.</summary>
    public float MoveRatio = 1;

    /// <summary>How hard it is to make the actor flinch, and to knock it down.</summary>
    public uint HurtResist { get; set; }
    public uint HurtDownResist;

    /// <summary>Grows with every hit that stiffens; at its limit one passes without.</summary>
    public uint stiffOpp = 6000;

    /// <summary>The actor keeps facing where it does until its skill is over.</summary>
    public bool NeedKeep;

    /// <summary>Who has charmed this actor.</summary>
    public ulong CharmTargetID;
    public int CharmTargetType;

    /// <summary>Calls the listeners in their order. Those that come or go meanwhile change nothing for this call.</summary>
    public void DataUpdate(int code)
    {
        foreach (var listener in DataUpdatedHandler.Now) listener(code);
    }

    public Vector3 PointPos => GetPointPos();

    /// <summary>The actor's tile in cities and in the wild; elsewhere the last one known.</summary>
    public Vector3 GetPointPos()
    {
        if (Controller != null && BaseDataMgr.instance.GetMapVo(MeVo.instance.mapId)?.type is MapTypeConst.CITY_MAP or MapTypeConst.WILD_BOSS_MAP)
            pos = (Controller.Transform.Position with { Y = 0 }) * TilesPerUnit;
        return pos;
    }

    private Vector3 pos;
}
