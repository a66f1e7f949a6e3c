namespace com.game.module.Community;

/// <summary>Who wrote a moment, and what: the same for a moment itself and for one that is quoted.</summary>
public sealed record Posting(ulong RoleId, string Name, byte Sex, byte Job, ushort ServId, string Icon, uint Birthday, string Content, uint Time, List<string> Pictures)
{
    public static Posting Of(PZoneMoment it) => new(it.roleId, it.name, it.sex, it.job, it.servId, it.customIcon, it.birthday, it.content, it.time, it.pictures);

    public static Posting Of(PZoneMomentForwardInfo it) =>
        new(it.roleId, it.name, it.sex, it.job, it.servId, it.customIcon, it.birthday, it.content, it.time, it.pictures);
}

/// <summary>The piece "moment-card": an author and a text, with whatever is stacked below them. It hangs from its top edge and grows downwards.</summary>
public class MomentCard(SceneObject card)
{
    protected const string Ink = "[5b3818]";
    private const int FaceSize = 20, HeadHeight = 62, Gap = 8, PictureSide = 84;

    private float height;

    public SceneObject gameObject => card;

    protected static CommunityMode Mode => CommunityMode.Instance;

    /// <summary>A name with its server, in green.</summary>
    public static string Named(string name, uint servId) => $"[09C600]{Verbatim(Mode.GetPZoneMomentRoleName(name, servId))}[-]";

    public static string Named(PZoneMomentRole role) => Named(role.name, role.servId);

    /// <param name="official">The key of what stands for the name when no player wrote it.</param>
    public static string Author(ulong roleId, string name, uint servId, string official) =>
        roleId == 0 ? Word(official) : Ink + Verbatim(Mode.GetPZoneMomentRoleName(name, servId));

    /// <summary>Begins the card anew.</summary>
    /// <param name="more">What follows the author's own words.</param>
    protected void ShowHead(Posting post, string official = "CommunityDynamicsView_300", string more = "")
    {
        card.SetActive(true);
        Get<Label>("base/name").Text = Author(post.RoleId, post.Name, post.ServId, official);
        Get<Label>("base/time").Text = TimeUtil.GetTimeYyyymmddHhmmss(post.Time);
        card.Find("base/age")!.SetActive(post.RoleId != 0);
        CommunityView.SetBirthday(Get<Label>("base/age"), post.Birthday);
        Profile.ShowSex(Get<Label>("base/age/sex"), Get<Sprite>("base/age/Sprite"), post.Sex);
        HeadSpriteIcon.On(card.Find("base/head")!).SetInfo(post.RoleId, post.Job, post.Icon, isRect: true);
        height = HeadHeight;
        StackText("base/desc", Ink + Verbatim(post.Content) + more);
    }

    protected void ShowPictures(List<string> names)
    {
        var row = card.Find("item")!;
        Stack(row, names.Count > 0 ? PictureSide : 0);
        foreach (var (index, slot) in row.Children.Index())
        {
            slot.SetActive(index < names.Count);
            if (index < names.Count) ShowPicture(slot, RoleMode.Instance.HeadIconCheck(names[index]));
        }
    }

    /// <param name="ground">A sprite behind the text, which grows with it.</param>
    protected void StackText(string path, string text, string? ground = null)
    {
        var label = Get<Label>(path);
        label.Text = text;
        ChatView.ShowEmotion(label, FaceSize);
        var tall = text == "" ? 0 : label.PrintedSize.Y;
        if (ground != null) Get<Sprite>(ground).Height = (int)tall + Gap;
        if (ground != null && tall > 0) height += Gap / 2;
        Stack(label.Object, tall);
    }

    /// <summary>Puts what hangs from its top edge below the rest; what has no height is hidden.</summary>
    protected void Stack(SceneObject part, float tall)
    {
        part.SetActive(tall > 0);
        if (tall <= 0) return;
        part.Transform.LocalPosition = part.Transform.LocalPosition with { Y = -height };
        height += tall + Gap;
    }

    /// <returns>The height of the whole card.</returns>
    protected float Finish() => Get<Sprite>("bg").Height = (int)height + Gap / 2;

    protected T Get<T>(string path) where T : class =>
        card.Get<T>(path) ?? throw new InvalidOperationException($"the card '{card.Name}' has no {typeof(T).Name} at '{path}'");

    protected void OnClick(string path, Action click) => Get<UIWidgetContainer>(path).onClick = _ => click();

    /// <summary>A click on the author's face or name brings up the menu.</summary>
    protected void OfferMenu(Posting post, bool alsoOfficial)
    {
        OnClick("base/head/bg", OnShowInteractive);
        OnClick("base/name", OnShowInteractive);

        void OnShowInteractive()
        {
            if (post.RoleId != MeVo.instance.Id && (alsoOfficial || post.RoleId != 0))
                CommunityInteractiveView.Instance.SetData(post.RoleId, post.Name, post.ServId, post.Content);
        }
    }

    /// <summary>A name that leads to no picture leaves the placeholder, which opens nothing.</summary>
    private static void ShowPicture(SceneObject slot, string name)
    {
        AliyunDownImageHelper.LoadImage(name, slot.Get<Picture>()!);
        slot.Get<UIWidgetContainer>()!.onClick = _ =>
        {
            if (PictureNames.PathOf(name) is { } path) CommunityShowTextureView.Instance.OpenView(path);
        };
    }
}

/// <summary>The moment that a forward passes on.</summary>
public sealed class QuoteItem(SceneObject obj) : MomentCard(obj)
{
    /// <param name="offersMenu">It belongs to the home page, and would lie under any panel above that.</param>
    /// <returns>Its height.</returns>
    public float SetData(Posting source, bool offersMenu = true)
    {
        ShowHead(source);
        ShowPictures(source.Pictures);
        if (offersMenu) OfferMenu(source, alsoOfficial: true);
        return Finish();
    }
}
