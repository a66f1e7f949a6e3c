namespace com.game.vo;

// The mount.
public partial class DisplayVo
{
    private const float TenThousandths = 10000;

    public string? mountUrl { get; set; }
    public string? mountMapping { get; set; }

    /// <summary>The bones where the rider sits, and the partner behind.</summary>
    public string? mountBonePath { get; set; }
    public string? mountBonePath1 { get; set; }
    public byte mountType { get; set; }
    public uint mountEffect { get; set; }
    public byte MountStar { get; set => Write(ref field, value); }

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
            Write(ref field, value);
            if (value == 0) Dismount();
            else if (BaseDataMgr.instance.Find<SysMount>(value) is { } mount) Ride(mount);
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
            Write(ref field, value);
            if (MountId != 0) MountId = MountId;
            else
            {
                mountUrl = null;
                mountMapping = null;
            }
        }
    }

    private void Dismount()
    {
        MountSpeed = 0;
        mountUrl = null;
        mountMapping = null;
        mountEffect = 0;
    }

    private void Ride(SysMount mount)
    {
        mountType = mount.type;
        mountBonePath = mount.bone_path;
        mountBonePath1 = mount.bone_path1;
        var stage = mount.isDouble || MountGrade == 0 ? 0 : MountGrade - 1;
        var model = At(mount.model, stage);
        mountUrl = DisplayCreater.ModelUrl("Monster", model);
        if (MountGrade == 0)
        {
            mountEffect = 0;
            MountSpeed = 0;
            mountMapping = null;
            MountRatio = 1;
            return;
        }
        mountMapping = DisplayCreater.TextureUrl("Monster", model, At(mount.mount_res, stage));
        MountSpeed = At(mount.speed, stage) / TenThousandths;
        MountRatio = (uint)At(mount.model_ratio, stage);
        mountEffect = At(mount.effect, stage);
    }

    private void Ride(SysMountAdvance stage)
    {
        mountType = stage.type;
        mountBonePath = stage.bone_path;
        mountBonePath1 = "";
        mountUrl = DisplayCreater.ModelUrl("Monster", stage.mount);
        mountMapping = DisplayCreater.TextureUrl("Monster", stage.mount, stage.mount_res);
        MountSpeed = stage.speed / TenThousandths;
        MountRatio = 100;
        mountEffect = 0;
    }

    /// <summary>A grade beyond the list looks like the last one in it.</summary>
    private static T At<T>(T[]? stages, int stage) where T : struct =>
        stages is { Length: > 0 } ? stages[Math.Min(stage, stages.Length - 1)] : default;
}
