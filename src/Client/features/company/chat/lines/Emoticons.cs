namespace com.game.module.Chat;

/// <summary>Lets its label show "/001" as a small moving face. The faces are letters of the text, so they wrap and align with it.</summary>
public sealed class Emoticons : Component
{
    private const string FramePrefix = "bq";
    private const int NameLength = 3, DrawnSize = 40, StepsPerFrame = 8;

    /// <summary>One for each frame of the movement.</summary>
    private BitmapFont[] fonts = [];

    /// <summary>Learns the faces from the atlas, whose sprites are called like "bq001 (1)".</summary>
    [At(RoleEntered.ChatEmoticons)]
    public static void InitEmotions()
    {
        var mode = ChatMode.Instance;
        if (mode.emotionFrameDic.Count > 0 || AtlasManager.Instance.GetAtlas(AtlasManager.Chat) is not { } atlas) return;
        var codeLength = FramePrefix.Length + NameLength;
        var frames = atlas.Sprites.Select(static sprite => sprite.Name).Where(name => name.Length > codeLength && name.StartsWith(FramePrefix, StringComparison.Ordinal));
        foreach (var (code, count) in frames.CountBy(name => name[..codeLength]))
        {
            mode.emotionFrameDic[code] = count;
            mode.emoDic[code[FramePrefix.Length..]] = true;
        }
    }

    public static void ShowIn(Label label, int size)
    {
        InitEmotions();
        var hasFace = ChatMode.Instance.emoDic.Keys.Any(name => label.Text.Contains('/' + name, StringComparison.Ordinal));
        label.Get<Emoticons>()?.Enabled = hasFace;
        if (hasFace) label.Object.GetOrAdd<Emoticons>().Fit(label, size);
    }

    /// <summary>Wires the piece "emoticons", and hides it.</summary>
    /// <param name="chosen">Is given the button, which is called like its face.</param>
    public static void Offer(SceneObject picker, VoidDelegate chosen)
    {
        foreach (var face in picker.Find("bq_packge")!.Children) face.Get<Button>()!.onClick = chosen;
        picker.Get<UIWidgetContainer>("mask")!.onClick = _ => picker.SetActive(false);
        picker.SetActive(false);
    }

    protected override void OnStep() => Get<Label>()!.Symbols = fonts[Clock.Frame / StepsPerFrame % fonts.Length];

    private void Fit(Label label, int size)
    {
        if (fonts.Length == 0) fonts = [.. Enumerable.Range(0, ChatMode.Instance.emotionFrameDic.Values.Max()).Select(MakeFont)];
        foreach (var font in fonts) font.NaturalFontSize = label.FontSize * DrawnSize / size;
        label.Symbols = fonts[0];
    }

    private BitmapFont MakeFont(int frame)
    {
        var font = Object.Add<BitmapFont>();
        font.Atlas = AtlasManager.Instance.GetAtlas(AtlasManager.Chat);
        font.Texts = [.. ChatMode.Instance.emotionFrameDic.Select(face => $"/{face.Key[FramePrefix.Length..]}={face.Key} ({frame % face.Value + 1})")];
        return font;
    }
}
