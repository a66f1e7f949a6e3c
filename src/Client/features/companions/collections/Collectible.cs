namespace com.game.module.Collections;

/// <summary>An attribute that training raises.</summary>
public readonly record struct TrainedValue(uint Type, uint Value, uint Cap);

/// <summary>What a star gives, and what the next one takes. Rate and bonus are in ten-thousandths.</summary>
public sealed record StarStep(int Rate, int[] Goods, int Bonus);

/// <summary>A mount or a pet as it is now, whether the player owns it or not.</summary>
public abstract class Collectible
{
    public const int TopStar = 12;

    private const uint UsualCap = 1000;

    public abstract uint Id { get; }
    public abstract byte Quality { get; }
    public abstract uint HeadIcon { get; }
    public abstract uint SoulId { get; }
    public abstract int SoulsToMake { get; }
    public abstract ulong Power { get; }

    public abstract byte star { get; }
    public abstract byte reborn { get; }

    public abstract bool CanEvolve { get; }
    public abstract bool CanTrain { get; }
    public abstract bool CanReborn { get; }

    /// <summary>Whether the way to the next life is shown, paid for or not.</summary>
    public abstract bool OffersRebirth { get; }

    /// <summary>What a training has rolled and nobody has kept yet: for each talent 100 plus its change.</summary>
    public abstract IReadOnlyList<PKeyValue> Roll { get; }

    /// <summary>By life: the souls that the next one costs.</summary>
    public abstract uint[] RebirthCosts { get; }

    public bool hav => Trained != null;
    public int Souls => Holdings.Count(SoulId);
    public bool canCompound => Souls >= SoulsToMake;
    public bool CanMake => !hav && canCompound;
    public bool HasNews => hav ? CanTrain || CanEvolve || CanReborn : canCompound;
    public bool IsFullyTrained => Trained is [_, ..] && Talents.TrueForAll(static talent => talent.Value == talent.Cap);

    public string Name => Coloured(PlainName);

    /// <summary>The name above a page.</summary>
    public virtual string Title => Name;

    /// <summary>One that is not owned has those that it would begin with.</summary>
    public List<TrainedValue> Talents => Trained is { } trained
        ? [.. trained.Select((talent, i) => new TrainedValue(talent.key, talent.val, CapOf(talent.key, i)))]
        : [.. AttributesAt(0)!.Select(static row => new TrainedValue(row[0], row[1], row[2]))];

    protected abstract string PlainName { get; }

    /// <summary>None while it is not owned.</summary>
    protected abstract List<PKeyValue>? Trained { get; }

    public abstract StarStep? StarAt(int level);

    /// <summary>Attribute, first value and cap of each talent in a life; none beyond the last.</summary>
    public abstract uint[][]? AttributesAt(int life);

    public abstract void Evolve(bool autoBuy, bool withAid);
    public abstract void Train(bool isAuto);
    public abstract void KeepRoll();
    public abstract void BeReborn();
    public abstract void OpenPreview();
    public abstract void OpenRebirth();

    /// <summary>Fills the piece "collection-head".</summary>
    /// <param name="glows">The light behind it has the colour of its quality.</param>
    public void ShowHead(SceneObject head, bool glows)
    {
        var (icon, frame) = (head.Get<Sprite>("icon")!, head.Get<Sprite>("pzk")!);
        icon.SetItemIcon(HeadIcon);
        frame.SpriteName = UIUtils.getItemFrameNameByColor(Quality);
        icon.Grey = frame.Grey = !hav;
        head.Get<Sprite>("effectbg")!.SpriteName = glows ? UIUtils.getItemFrameNameByColor2(Quality) : "frame_item_W1";
    }

    protected string Coloured(string text) => StringUtils.Format(GoodsConst.ConvertColorFormat(Quality, true), text);

    private uint CapOf(uint type, int place) =>
        (reborn > 0 ? AttributesAt(reborn)?.ElementAtOrDefault(place) : AttributesAt(0)!.FirstOrDefault(row => row[0] == type))?[2] ?? UsualCap;
}
