namespace com.game.module.Mount;

/// <summary>The player's collection of mounts. This file has those that are owned, and what the server says of them.</summary>
public sealed partial class MountMode : BaseMode<MountMode>
{
    public const byte MOUNT_STAR_MAX = Collectible.TopStar;
    public const byte
        UPDATE_MOUNTLIST = 1,
        UPDATE_MOUNT = 2,
        UPDATE_STAR = 3,
        UPDATE_REBORN = 4,
        UPDATE_TRAIN = 11,
        UPDATE_TRAINSAVE = 12,
        UPDATE_MOUNTFEED = 13;

    /// <summary>Whether the two lists that the mount window waits for have come.</summary>
    public bool SingleMountDataReps, DoubleMountDataReps;

    /// <summary>None until the server has told.</summary>
    public List<PMount>? MountList { get; set; }

    /// <summary>By mount: what failed attempts add to the chance of the next star, in ten-thousandths.</summary>
    public List<PKeyValue>? ListAddRate { get; private set; }

    /// <summary>The one that <see cref="getPMount"/> found last.</summary>
    public PMount? CurrentMountInfo { get; private set; }

    public ushort MountLvl { get; private set; } = 1;
    public uint MountExp { get; private set; } = 1;

    /// <summary>What training has rolled for <see cref="CurrentMountInfo"/>.</summary>
    public List<PKeyValue>? listTrain
    {
        get => CurrentMountInfo?.talentTmp;
        set => CurrentMountInfo?.talentTmp = value ?? [];
    }

    public List<PKeyValue>? listTrainSave { get; set; }

    /// <summary>Also makes it the current one.</summary>
    public PMount? getPMount(uint id)
    {
        if (Owned(id) is not { } mount) return null;
        CurrentMountInfo = mount;
        MountLvl = mount.lvl;
        MountExp = mount.exp;
        return mount;
    }

    public PMount? Owned(uint id) => MountList?.Find(mount => mount.mountId == id);

    public bool IsOwn(uint id) => Owned(id) != null;

    public void OnMountList(List<PMount> list)
    {
        MountList = list;
        DataUpdateWithParam(UPDATE_MOUNTLIST, list);
    }

    public void OnGetMount(PMount mount)
    {
        if (MountList == null) return;
        if (MountList.FindIndex(held => held.mountId == mount.mountId) is >= 0 and var place) MountList[place] = mount;
        else MountList.Add(mount);
        Changed(mount.mountId);
    }

    public void OnRide(uint mountId, byte grade, uint oldId)
    {
        Owned(mountId)?.grade = grade;
        Owned(oldId)?.grade = 0;
        Changed(mountId);
    }

    public void OnFeed(uint mountId, ushort lvl, uint exp)
    {
        MountLvl = lvl;
        MountExp = exp;
        DataUpdate(UPDATE_MOUNTFEED);
        var mount = Owned(mountId);
        var hasGrown = mount != null && mount.lvl != lvl;
        if (mount != null)
        {
            mount.lvl = lvl;
            mount.exp = exp;
        }
        if (!hasGrown) Changed(mountId);
    }

    /// <summary>A single roll waits to be kept; that of a run has been kept already.</summary>
    public void OnTrain(uint mountId, bool isAuto, List<PKeyValue> roll, List<PKeyValue> talent)
    {
        getPMount(mountId)?.talentTmp = roll;
        if (isAuto) OnTrainSave(mountId, talent);
        else DataUpdate(UPDATE_TRAIN);
    }

    public void OnTrainSave(uint mountId, List<PKeyValue> talent)
    {
        listTrainSave = talent;
        if (getPMount(mountId) is { } mount)
        {
            mount.talent = talent;
            mount.talentTmp = [];
        }
        DataUpdate(UPDATE_TRAINSAVE);
    }

    public void OnMountEvolve(uint mountId, byte star)
    {
        if (MountList == null) return;
        Owned(mountId)?.star = star;
        DataUpdateWithParam(UPDATE_STAR, star);
    }

    public void OnAttrUpdate(uint mountId, ulong fightPoint, PBaseAttr attr)
    {
        if (Owned(mountId) is { } mount)
        {
            mount.fightPoint = fightPoint;
            mount.attr = attr;
        }
        Changed(mountId);
    }

    public void UpdateReborn(uint mountId, byte reborn, List<PKeyValue> talent)
    {
        if (Owned(mountId) is not { } mount) return;
        mount.talent = talent;
        mount.transLvl = reborn;
        DataUpdateWithParam(UPDATE_REBORN, mountId);
        DataUpdate(UPDATE_REBORN);
    }

    public void UpdateAddRate(List<PKeyValue> list) => ListAddRate = list;

    public void UpdateAddRate(uint mountId, uint rate)
    {
        if (ListAddRate?.Find(entry => entry.key == mountId) is { } known) known.val = rate;
        else ListAddRate?.Add(new() { key = mountId, val = rate });
    }

    private void Changed(uint mountId)
    {
        if (MountList == null) return;
        DataUpdateWithParam(UPDATE_MOUNTLIST, MountList);
        DataUpdateWithParam(UPDATE_MOUNT, mountId);
    }
}
