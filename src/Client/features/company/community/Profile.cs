namespace com.game.module.Community;

/// <summary>What players tell of themselves, in words.</summary>
public static class Profile
{
    public const byte Male = 1, Female = 2;

    /// <summary>A region is a province's id times this, plus a town's.</summary>
    public const uint ProvinceFactor = 10000;

    /// <summary>The day on which each sign begins, as month * 100 + day. The last reaches into the new year.</summary>
    private static readonly int[] SignsBegin = [120, 220, 321, 421, 521, 622, 723, 823, 923, 1023, 1121, 1222];

    /// <summary>A birthday belongs to no time zone.</summary>
    public static DateTime DateOf(uint birthday) => DateTime.UnixEpoch.AddSeconds(birthday);

    public static DateTime Today => Clock.Device().Date;

    /// <summary>In whole years; nothing for who has not told.</summary>
    public static string Age(uint birthday)
    {
        var (born, today) = (DateOf(birthday), Today);
        return birthday == 0 ? "" : $"{Math.Max(0, today.Year - born.Year - (DayOf(today) < DayOf(born) ? 1 : 0))}";
    }

    public static string GetAtomFromBirthday(uint birthday)
    {
        var sign = Array.FindLastIndex(SignsBegin, begin => begin <= DayOf(DateOf(birthday)));
        return Word($"CommunityView_{300 + 100 * (sign < 0 ? SignsBegin.Length - 1 : sign)}");
    }

    public static (SysCityVo? Province, SysCityVo? Town) Split(uint region) =>
        (BaseDataMgr.instance.Find<SysCityVo>(region / ProvinceFactor), BaseDataMgr.instance.Find<SysCityVo>(region % ProvinceFactor));

    public static string Region(uint region) =>
        Split(region) is ({ } province, { } town) ? $"{province.name}-{town.name}" : (Split(region).Province ?? Split(region).Town)?.name ?? "";

    public static void ShowSex(Label sign, Sprite ground, byte sex) => (sign.Text, ground.SpriteName) = sex == Male ? ("♂", "shequ_boydi") : ("♀", "shequ_girldi");

    private static int DayOf(DateTime date) => date.Month * 100 + date.Day;
}
