namespace com.game.module.Mount;

/// <summary>One mount of the collection.</summary>
public sealed class MountData(SysMount row) : Collectible
{
    public SysMount sysMount => row;
    public uint mountId => row.id;
    public byte state => Record?.state ?? 0;
    public ushort lvl => Record?.lvl ?? 1;
    public uint exp => Record?.exp ?? 0;

    /// <summary>The look that it is being ridden with; 0 while it is not.</summary>
    public byte grade => Record?.grade ?? 0;

    /// <summary>The look that its star has reached, from 0.</summary>
    public int imageIndex => MountMode.GetGradeFromStar(mountId, star) - 1;

    public uint fightPoint => hav ? MountMode.GetMountFightPoint(this) : MountMode.DefFightPoint(mountId);

    /// <summary>Attribute, talent, cap of the first life, and what the mount gives of it.</summary>
    public uint[][] attrs => [.. row.att.Select((one, i) => (uint[])[one[0], Trained?.Find(talent => talent.key == one[0])?.val ?? one[1], one[2], Gives(one, i)])];

    public uint AllTalent => (uint)attrs.Sum(static one => one[1]);
    public int PZK => AllTalent switch { > 3200 => 5, > 2000 => 4, > 1600 => 3, _ => 2 };
    public string QualSp => PZK switch { 5 => "S", 4 => "A", 3 => "B", _ => "C" };

    public override uint Id => row.id;
    public override string Title => Coloured(MountMode.GetMountGradeName(imageIndex) + row.name);
    public override byte Quality => row.qlty;
    public override uint HeadIcon => row.head_pic[Math.Clamp(imageIndex, 0, row.head_pic.Length - 1)];
    public override uint SoulId => row.soul_id;
    public override int SoulsToMake => row.compound_soul;
    public override ulong Power => fightPoint;
    public override byte star => Record?.star ?? 0;
    public override byte reborn => Record?.transLvl ?? 0;
    public override bool CanEvolve => Mode.IsEvolveCan(Id);
    public override bool CanTrain => Mode.IsTrainCan(Id);
    public override bool CanReborn => Mode.IsReborn(Id);
    public override bool OffersRebirth => !Mode.chaeckTrainIsMax(Id);
    public override IReadOnlyList<PKeyValue> Roll => Record?.talentTmp ?? [];
    public override uint[] RebirthCosts => row.rebirth_cost;

    protected override string PlainName => row.name;
    protected override List<PKeyValue>? Trained => Record?.talent;

    private static MountMode Mode => MountMode.Instance;
    private static MountControl Control => MountControl.Instance;
    private PMount? Record => Mode.Owned(row.id);

    public override StarStep? StarAt(int level) => MountMode.StarRow(Id, level) is { } step ? new(step.pro, step.goods, step.plus) : null;
    public override uint[][]? AttributesAt(int life) => Mode.GetAtt(Id, (byte)life);

    public override void Evolve(bool autoBuy, bool withAid) => Control.MountEvolv(Id, autoBuy, withAid);
    public override void Train(bool isAuto) => Control.request66_5(Id, isAuto);
    public override void KeepRoll() => Control.request66_6(Id);
    public override void BeReborn() => Control.Reborn(Id);
    public override void OpenPreview() => MountPreviewView.Instance.OpenView(row, hav ? MountMode.GetGradeFromStar(Id, star) : (byte)0, grade);
    public override void OpenRebirth() => MountRebornView.Instance.OpenView(Id);

    private uint Gives(uint[] design, int place)
    {
        if (Record is not { } mount) return (uint)MountMode.talentToAttr(design[0], design[1]);
        var told = Mode.GetAttr(design[0], mount.attr);
        return told != 0 ? told : (uint)MountMode.GetMountAttrToTalentAndLvl(design[0], mount.talent.ElementAtOrDefault(place)?.val ?? 0, mount.lvl);
    }
}
