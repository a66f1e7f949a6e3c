namespace com.game.vo;

// Wings and mask.
public partial class DisplayVo
{
    public string? wingModelUrl { get; set; }
    public string? wingMapping { get; set; }
    public string? maskModelUrl { get; set; }
    public string? maskMapping { get; set; }
    public byte WingStar { get; set => Write(ref field, value); }

    public uint WingId
    {
        get;
        set
        {
            Write(ref field, value);
            if (TakesPlayerLooks)
            {
                wingModelUrl = DisplayCreater.getWingModelUrl(value);
                wingMapping = DisplayCreater.getWingMappingUrl(value);
            }
        }
    }

    /// <summary>A piece of the wardrobe or the mark of a rebirth.</summary>
    public uint MaskId
    {
        get;
        set
        {
            Write(ref field, value);
            if (TakesPlayerLooks)
            {
                maskModelUrl = DisplayCreater.getMaskModelUrl(value);
                maskMapping = DisplayCreater.getMaskMappingUrl(value);
            }
        }
    }
}
