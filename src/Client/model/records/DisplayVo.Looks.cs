using com.world.bases.consts;

namespace com.game.vo;

// What the actor wears and rides. Texts that end in Url or Mapping are the bundles of a model and of its textures.
public partial class DisplayVo
{
    private const byte GlowFromStar = 12;
    private const float TenThousandths = 10000;
    private const byte Duskrunner = GameConst.JOB_CHIKE;

    /// <summary>Players, their previews and what follows them dress by the wardrobe; other records keep what their maker set.</summary>
    private bool TakesPlayerLooks => this is PlayerVo || Type is DisplayType.ROLE or DisplayType.ROLE_MODE or DisplayType.FOLLOW;

    // ---- body -----------------------------------------------------------------------------------------------------

    public string? ModelID, ClothUrl, Mapping;

    /// <summary>The body moves in the second way: its actions and weapon bones end in "_2".</summary>
    public bool NeedActionReplace;

    /// <summary>An NPC that looks and moves like a player.</summary>
    public bool NpcUseRoleMode;

    /// <summary>The refinement of the suit.</summary>
    public ushort Refine;

    public string? FashionStrenEffectId { get; set; }

    /// <summary>The fashion of the body; without one, or with an unknown one, the job's own clothes.</summary>
    public uint fashionId
    {
        get;
        set
        {
            field = value;
            NeedActionReplace = false;
            if (string.IsNullOrEmpty(ModelID)) return;
            if (value != 0 && BaseDataMgr.instance.GetDataById<SysWardrobeVo>(value) is { } fashion)
            {
                Wear(fashion.resource_id, fashion.print);
                NeedActionReplace = job == Duskrunner;
                return;
            }
            if (value != 0) Log.Error($"无效的fashionId：{value}");
            Wear(ModelID, ModelID + "01");
        }
    }

    public byte FashionStar
    {
        get;
        set
        {
            field = value;
            if (TakesPlayerLooks) FashionStrenEffectId = DisplayCreater.getFashionStrenEffectId(fashionId, value);
        }
    }

    private void Wear(object model, object print) =>
        (Mapping, ClothUrl) = (DisplayCreater.TextureUrl("Role", model, print), DisplayCreater.ModelUrl("Role", model));

    // ---- weapon ---------------------------------------------------------------------------------------------------

    public string? weaponUrl { get; set; }
    public string? weaponEffectUrl { get; set; }
    public string? WeaponStrenEffectId { get; set; }

    /// <summary>The weapon's special effect and its numbers. 34 steals life: chance, share and limit.</summary>
    public int WeaponSpcID { get; set; }
    public int[]? WeaponSpcArg { get; set; }

    /// <summary>Set by the visible object to hear when the weapon's glow comes or goes.</summary>
    public Action? UpdateWeaponFlow;

    public uint WeaponId
    {
        get;
        set
        {
            field = value;
            (WeaponSpcID, WeaponSpcArg) = (0, null);
            if (TakesPlayerLooks || this is MonsterVo { isRobot: true })
            {
                weaponUrl = DisplayCreater.getWeaponUrl(value, job);
                weaponEffectUrl = DisplayCreater.getWeaponEffectUrl(value);
            }
            else weaponUrl = DisplayCreater.WeaponUrl(value);
        }
    }

    public byte WeaponStar
    {
        get;
        set
        {
            field = value;
            if (TakesPlayerLooks) WeaponFlowVisible = value >= GlowFromStar;
        }
    }

    public bool WeaponFlowVisible
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            UpdateWeaponFlow?.Invoke();
        }
    } = true;

    // ---- wings and mask -------------------------------------------------------------------------------------------

    public string? wingModelUrl { get; set; }
    public string? wingMapping { get; set; }
    public string? maskModelUrl { get; set; }
    public string? maskMapping { get; set; }
    public byte WingStar { get; set; }

    public uint WingId
    {
        get;
        set
        {
            field = value;
            if (TakesPlayerLooks) (wingModelUrl, wingMapping) = (DisplayCreater.getWingModelUrl(value), DisplayCreater.getWingMappingUrl(value));
        }
    }

    /// <summary>A piece of the wardrobe or the mark of a rebirth.</summary>
    public uint MaskId
    {
        get;
        set
        {
            field = value;
            if (TakesPlayerLooks) (maskModelUrl, maskMapping) = (DisplayCreater.getMaskModelUrl(value), DisplayCreater.getMaskMappingUrl(value));
        }
    }

    // ---- mount ----------------------------------------------------------------------------------------------------

    public string? mountUrl { get; set; }
    public string? mountMapping { get; set; }

    /// <summary>The bones where the rider sits, and the partner behind.</summary>
    public string? mountBonePath { get; set; }
    public string? mountBonePath1 { get; set; }
    public byte mountType { get; set; }
    public uint mountEffect { get; set; }
    public byte MountStar;

    /// <summary>The size of the mount in percent.</summary>
    public uint MountRatio { get; set; }

    /// <summary>How much faster the rider is, as a share.</summary>
    public float MountSpeed { get => MountId != 0 ? field : 0; set; }

    /// <summary>What a buff adds to the speed, and until when.</summary>
    public float BuffMoveSpeedRate { get; set; }
    public float BuffMoveSpeedEndTime { get; set; }

    public uint MountId
    {
        get;
        set
        {
            field = value;
            if (value == 0) Dismount();
            else if (BaseDataMgr.instance.GetDataById<SysMount>(value) is { } mount) Ride(mount);
            else if (BaseDataMgr.instance.GetDataById<SysMountAdvance>(value) is { } stage) Ride(stage);
            else Dismount();
        }
    }

    /// <summary>How far the mount has grown; at 0 it is not ridden.</summary>
    public byte MountGrade
    {
        get;
        set
        {
            field = value;
            if (MountId != 0) MountId = MountId;
            else (mountUrl, mountMapping) = (null, null);
        }
    }

    private void Dismount() => (MountSpeed, mountUrl, mountMapping, mountEffect) = (0, null, null, 0);

    private void Ride(SysMount mount)
    {
        (mountType, mountBonePath, mountBonePath1) = (mount.type, mount.bone_path, mount.bone_path1);
        var stage = mount.isDouble || MountGrade == 0 ? 0 : MountGrade - 1;
        var model = At(mount.model, stage);
        mountUrl = DisplayCreater.ModelUrl("Monster", model);
        if (MountGrade == 0)
        {
            (mountEffect, MountSpeed, mountMapping, MountRatio) = (0, 0, null, 1);
            return;
        }
        mountMapping = DisplayCreater.TextureUrl("Monster", model, At(mount.mount_res, stage));
        MountSpeed = At(mount.speed, stage) / TenThousandths;
        MountRatio = (uint)At(mount.model_ratio, stage);
        mountEffect = At(mount.effect, stage);
    }

    private void Ride(SysMountAdvance stage)
    {
        (mountType, mountBonePath, mountBonePath1) = (stage.type, stage.bone_path, "");
        mountUrl = DisplayCreater.ModelUrl("Monster", stage.mount);
        mountMapping = DisplayCreater.TextureUrl("Monster", stage.mount, stage.mount_res);
        (MountSpeed, MountRatio, mountEffect) = (stage.speed / TenThousandths, 100, 0);
    }

    /// <summary>A grade beyond the list looks like the last one in it.</summary>
    private static T At<T>(T[]? stages, int stage) where T : struct =>
        stages is { Length: > 0 } ? stages[Math.Min(stage, stages.Length - 1)] : default;
}
