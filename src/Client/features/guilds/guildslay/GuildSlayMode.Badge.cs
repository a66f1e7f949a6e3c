/*
 * Turns a guild's grade into three small sprites side by side. SignsOf picks the sprite names, and
 * SetGuildBadge puts them on the children of the given object, creating those that are missing, so
 * the same object can be given another grade later.
 */
namespace com.game.module.GuildSlay;

public sealed partial class GuildSlayMode
{
    private const int BadgeSigns = 3, SignSize = 30, SignDepth = 100;

    /// <summary>The three signs of a grade, 1 being the best; none where a place stays empty.</summary>
    public static string?[] SignsOf(byte lv)
    {
        // Within a band the better grade has more signs lit: 2, 3 and 4 light three, two and one.
        // Grade 0 and those above 10 fall to the last case, with all three lit.
        return lv switch
        {
            1 => [null, "gh_chuanshuo", null],
            >= 2 and <= 4 => Lit("gh_chuanqi", 5 - lv),
            >= 5 and <= 7 => Lit("star06", 8 - lv),
            >= 8 and <= 10 => Lit("star08", 11 - lv),
            _ => Lit("gh_tiaozhan", BadgeSigns),
        };

        static string?[] Lit(string sign, int count) => [.. Enumerable.Range(0, BadgeSigns).Select(i => i < count ? sign : "star03")];
    }

    public void SetGuildBadge(SceneObject obj, byte lv)
    {
        foreach (var (i, name) in SignsOf(lv).Index())
        {
            var sign = (i < obj.Children.Count ? obj.Children[i] : new SceneObject($"{i}", obj)).GetOrAdd<Sprite>();
            sign.Atlas = AtlasManager.Instance.GetAtlas(AtlasManager.Common);
            sign.SpriteName = name ?? "";
            sign.Depth = SignDepth;
            sign.Width = SignSize;
            sign.Height = SignSize;
            // Centres the row on the middle sign: x is -30, 0 and 30.
            sign.Transform.LocalPosition = sign.Transform.LocalPosition with { X = (i - 1) * SignSize };
            sign.Object.SetActive(name != null);
            // Must follow the fixed size, which it replaces for the single sign of grade 1.
            if (lv == 1 && name != null) sign.MakePixelPerfect();
        }
    }
}
