using com.world.bases.consts;

namespace com.game.vo;

/// <summary>
/// How an actor looks and where it is. Putting a look on works out at once where its models lie, so that whoever shows the actor
/// finds them ready; the other parts of the class do that.
/// </summary>
public partial class DisplayVo
{
    /// <summary>Of something that lies on the ground: asked for when the player picks it up.</summary>
    public uint dropId;

    public ulong Id { get; set => Write(ref field, value); }
    public string? Name { get; set => Write(ref field, value); }

    /// <summary>One of <see cref="DisplayType"/>.</summary>
    public int Type;

    /// <summary>1 to 3; 0 for actors without one.</summary>
    public byte job { get; set => Write(ref field, value); }

    /// <summary>The place on the ground in world units; Y is the scene's z.</summary>
    public float X { get; set; }
    public float Y { get; set; }

    public virtual string Key
    {
        get
        {
            if (key.Text == null || (key.Type, key.Id) != (Type, Id)) key = (Type, Id, $"{Type}_{Id}");
            return key.Text;
        }
    }

    /// <summary>Every search of the scene asks everybody for it.</summary>
    private (int Type, ulong Id, string? Text) key;

    public BaseRoleVo? roleVo => this as BaseRoleVo;

    /// <summary>Sets what panels show of the player. Place, health, mana and state change all the time: who shows them listens for them.</summary>
    protected void Write<T>(ref T place, T value)
    {
        if (EqualityComparer<T>.Default.Equals(place, value)) return;
        place = value;
        OnWritten();
    }

    protected virtual void OnWritten() { }

    /// <summary>Called with the visible object whenever its model has been built.</summary>
    public Action<BaseDisplay>? ModelLoadCallBack;

    // ---- another shape --------------------------------------------------------------------------------------------

    public bool ChangedBody { get; set => Write(ref field, value); }

    /// <summary>Why the actor has another shape, and whose: GameConst's CHANGE_TRIGGER and CHANGE_TARGET; -1 when that is over.</summary>
    public int ChangedTriggerType, ChangedTargetType;

    /// <summary>The NPC or companion whose shape it is.</summary>
    public uint ChangeId;

    /// <summary>How many times stronger the actor is meanwhile.</summary>
    public uint ChangeAttackRadio = 1;

    /// <summary>What the actor wears in its own shape.</summary>
    public uint OrgFashionId, OrgWeaponId, OrgWingId, OrgMountId, OrgMaskId;
    public byte OrgMountGrade;

    /// <summary>Puts the actor's own things back on. Masks stay on in every shape.</summary>
    internal void WearOwnLooks()
    {
        fashionId = OrgFashionId;
        WingId = OrgWingId;
        WeaponId = OrgWeaponId;
        MountId = OrgMountId;
        MountGrade = OrgMountGrade;
    }
}
