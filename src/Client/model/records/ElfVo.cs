using com.game.module.Convoy;

namespace com.game.vo;

/// <summary>The elf that draws a convoy. It bears its owner's id.</summary>
public class ElfVo : PlayerVo
{
    private DesignRow<ConvoyVo> row;

    public uint ElfId;

    /// <summary>How often it was robbed, and by whom.</summary>
    public byte RobbedTimes;
    public List<ulong> robRoles = [];

    public ConvoyVo? ConvoyVo => row.Of(ElfId);

    public override ulong CurHp
    {
        get => base.CurHp;
        set
        {
            if (IsMe) ConvoyMode.Instance.MyElfLastHp = CurHp;
            base.CurHp = value;
            if (IsMe) ConvoyMode.Instance.DataUpdate(ConvoyMode.UPDATE_MY_ELF_HP);
            DataUpdate(DATA_HP_UPDATE);
        }
    }
}
