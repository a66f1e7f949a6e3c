namespace Lanternvale.PracticeServer.Rules;

/// <summary>The mounts of a hero's collection, and which of them or of those for two is being ridden.</summary>
public sealed class Stable
{
    public List<PMount> Owned = [];

    /// <summary>By mount: what failures have added to the chance of its next star.</summary>
    public Dictionary<uint, uint> Luck = [];

    public uint Riding;
    public byte Look;

    public static SysMountStar StarOf(PMount mount) => Row<SysMountStar>(mount.mountId * 100 + mount.star);

    public static uint[] CapsOf(PMount mount) => Row<SysMount>(mount.mountId) is var row ? Raising.Caps(row.att, row.rebirth_limit, mount.transLvl) : [];

    /// <summary>What is trained, raised by the mount's stars.</summary>
    public static IEnumerable<(PropertyConst Attribute, long Value)> Gives(PMount mount) =>
        mount.talent.Select(talent => Raising.Gift(talent, StarOf(mount).plus));

    public PMount? Find(uint id) => Owned.Find(mount => mount.mountId == id);

    public PMount Add(uint id, byte star = 0)
    {
        Owned.Add(new()
        {
            id = id, mountId = id, lvl = 1, star = star, attr = new(), talentTmp = [],
            talent = [.. Row<SysMount>(id).att.Select(static one => new PKeyValue { key = one[0], val = one[1] })],
        });
        return Owned[^1];
    }

    public void Saddle(uint id, byte look)
    {
        Riding = id;
        Look = look;
        foreach (var mount in Owned) mount.grade = mount.mountId == id ? look : (byte)0;
    }

    public uint Speed() => (uint)(FindRow<SysMount>(Riding)?.speed.ElementAtOrDefault(Look - 1) ?? 0);
}
