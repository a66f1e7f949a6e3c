namespace com.world.bases;

// The colours of numbers: a code stands before each character, and the font of the numbers knows what it means.
public sealed partial class HeadInfoItemManager
{
    public enum NumColor { Color_gray, Color_Green, Color_Red, Color_purple, Color_blue, Color_yellow, Color_fire }

    private const string
        Gray = "1_",
        Green = "2_",
        Red = "3_",
        Purple = "4_",
        Blue = "5_",
        Gold = "6_",
        Fire = "7_";

    private static readonly string[] ColorPrefix = [Gray, Green, Red, Purple, Blue, Gold, Fire];

    public static string GetColor(NumColor color) => ColorPrefix[(int)color];

    public static string GetColorPrefix(ActionDisplay target, HeadInfoItemType type, int signBit, bool isMe)
    {
        var isPlayer = target is PlayerDisplay;
        return type switch
        {
            HeadInfoItemType.Attr when signBit == 0 => "",
            HeadInfoItemType.Attr when isPlayer => signBit > 0 ? Green : Red,
            HeadInfoItemType.Attr => signBit > 0 ? Purple : Gray,
            HeadInfoItemType.HP when signBit > 0 => Green,
            HeadInfoItemType.HP => isPlayer && !isMe ? Red : Gray,
            HeadInfoItemType.Crit => isMe ? Gold : isPlayer ? Red : Gray,
            HeadInfoItemType.Fatal => Red,
            HeadInfoItemType.ElemFire => isPlayer ? Red : Fire,
            HeadInfoItemType.ElemIce => isPlayer ? Red : Blue,
            HeadInfoItemType.ElemThunder => isPlayer ? Red : Purple,
            HeadInfoItemType.Shield => isPlayer ? Green : Purple,
            HeadInfoItemType.Miss => Gray,
            HeadInfoItemType.MP => Blue,
            HeadInfoItemType.Exp => Green,
            HeadInfoItemType.Gold => Gold,
            _ => "",
        };
    }

    public string ConvertToColorStr(string val, string colorPrefix)
    {
        stb.Clear();
        foreach (var character in val)
            if (character != ' ') stb.Append(colorPrefix).Append(character);
        return stb.ToString();
    }
}
