/*
 * Answers questions about the wardrobe, where nothing counts as owned and attributes are 0.
 */
namespace com.game.module.Wardrobe;

/// <summary>The fashions that the player has collected.</summary>
[Unbuilt]
public sealed partial class ClosetMode : BaseMode<ClosetMode>
{
    public bool IsOwn(uint closetId) => false;

    /// <summary>The wedding outfit of a calling.</summary>
    public uint GetMarryFashionID(int job) => job switch { 1 => 1004, 2 => 1005, 3 => 1006, _ => 0 };

    public bool IsOwnById(uint goodsId) => false;

    /// <summary>
    /// The first number in the item's text is the id; without numbers it is 0.
    /// </summary>
    public uint getClosetIdFromItemOhter(SysItemVo item) => (uint)StringUtils.GetStringToInt(item.other).FirstOrDefault();
    /// <summary>
    /// Both keys exist from the start, with empty lists.
    /// </summary>
    public Dictionary<ClosetDataType, List<PWardrobe>> closetInfo { get; } = new() { [ClosetDataType.fashion] = [], [ClosetDataType.wing] = [] };
    public uint GetClosetBaseAttr(uint id, byte strenLv) => 0;
}
