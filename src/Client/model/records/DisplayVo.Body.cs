using com.world.bases.consts;

namespace com.game.vo;

// The body and its clothes. Texts that end in Url or Mapping are the bundles of a model and of its textures.
public partial class DisplayVo
{
    private const byte Duskrunner = GameConst.JOB_CHIKE;

    /// <summary>Players, their previews and what follows them dress by the wardrobe; other records keep what their maker set.</summary>
    private bool TakesPlayerLooks => this is PlayerVo || Type is DisplayType.ROLE or DisplayType.ROLE_MODE or DisplayType.FOLLOW;

    public string? ModelID, ClothUrl, Mapping;

    /// <summary>The body moves in the second way: its actions and weapon bones end in "_2".</summary>
    public bool NeedActionReplace;

    /// <summary>An NPC that looks and moves like a player.</summary>
    public bool NpcUseRoleMode;

    /// <summary>The refinement of the suit.</summary>
    public ushort Refine { get; set => Write(ref field, value); }

    public string? FashionStrenEffectId { get; set; }

    /// <summary>The fashion of the body; without one, or with an unknown one, the job's own clothes.</summary>
    public uint fashionId
    {
        get;
        set
        {
            Write(ref field, value);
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
            Write(ref field, value);
            if (TakesPlayerLooks) FashionStrenEffectId = DisplayCreater.getFashionStrenEffectId(fashionId, value);
        }
    }

    private void Wear(object model, object print)
    {
        Mapping = DisplayCreater.TextureUrl("Role", model, print);
        ClothUrl = DisplayCreater.ModelUrl("Role", model);
    }
}
