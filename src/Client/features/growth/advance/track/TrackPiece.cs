using static com.game.consts.GoodsConst;

namespace com.game.module.Advance;

/// <summary>A piece of a track's equipment. It has one attribute that matters, and each star adds a fifth to it.</summary>
public static class TrackPiece
{
    private const double PerStar = 0.2;

    /// <summary>The words before and after the stage that a piece asks for.</summary>
    private static readonly Dictionary<EquipType, (string Before, string After)> Requirements = new()
    {
        [EquipType.WingEquip] = ("WingEquipView_100", "WingEquipView_200"), [EquipType.MountEquip] = ("WingEquipView_300", "WingEquipView_400"),
        [EquipType.ShenBingEquip] = ("WingEquipView_700", "WingEquipView_800"), [EquipType.TrumpEquip] = ("WingEquipView_1600", "WingEquipView_800"),
        [EquipType.DancerEquip] = ("WingEquipView_1400", "WingEquipView_800"), [EquipType.SpellbookEquip] = ("WingEquipView_1500", "WingEquipView_800"),
    };

    /// <summary>What pieces are compared by.</summary>
    public static double Worth(PGoods? piece) => piece != null && VoUtils.GetEquiptVo(piece) is { } row
        ? Starred(row.hp != 0 ? row.hp : row.def_m != 0 ? row.def_m : row.def_p != 0 ? row.def_p : Extra(row), piece)
        : 0;

    public static double Starred(uint value, PGoods piece) => value + value * PerStar * piece.star;

    public static uint Extra(SysEquipVo row) => row.extra_attr is [[_, _, var value, ..], ..] ? value : 0;

    public static string Requirement(SysEquipVo row) =>
        Requirements.TryGetValue((EquipType)row.type, out var words) ? Word(words.Before) + row.grade + Word(words.After) : "";

    /// <summary>Its attribute, and what one star adds.</summary>
    public static (string Base, string Star) Lines(PGoods piece, SysEquipVo row)
    {
        var (type, flag, value) = MainAttribute(piece, row);
        var name = type == 0 ? "" : PlayerConst.getPropertyNameById((PropertyConst)type, false);
        return (Line(value), Line((uint)(value * PerStar)));

        string Line(uint amount) => $"[9d7354]{name}：[09c600]{VoUtils.GetAttrValue(type, flag, amount)}[-]";
    }

    private static (uint Type, uint Flag, uint Value) MainAttribute(PGoods piece, SysEquipVo row)
    {
        if (row.extra_attr is [[var type, var flag, not 0 and var value], ..]) return (type, flag, value);
        var last = GetEquipProperty(piece).LastOrDefault(static attribute => attribute.Value >= 1);
        return ((uint)last.Key, 0, (uint)last.Value);
    }
}
