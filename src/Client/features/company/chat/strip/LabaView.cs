namespace com.game.module.Chat;

/// <summary>Shows each line of the loudspeaker for five seconds on the main screen.</summary>
[InTemplate("UI/Main/MainView.assetbundle", "LabaView")]
public sealed partial class LabaView : SimpleView
{
    private const float Laba_Duration = 5;

    /// <summary>Outlasts the main screen, which is built anew at each sign-in.</summary>
    private static Queue<ChatVo> labaList => ChatMode.Instance.WaitingForBanner;

    [Child("view/zy")] private SceneObject msg;
    [Child("view/zy/content")] private Label content;
    [Child("view/TipIcon")] private Sprite TipIcon;

    /// <summary>Somebody is being heard.</summary>
    public bool isShowLaba { get; private set; }

    public static LabaView INSTANCE { get; private set; } = new();

    protected override ViewLayer layerType => ViewLayer.NoneLayer;

    public void AddLabaMsg(ChatVo line)
    {
        labaList.Enqueue(line);
        if (!isShowLaba && view != null) ShowItem();
    }

    protected override void Init() => ShowItem();

    [At(MainPart.Loudspeaker)]
    private static void Build() => (INSTANCE = new()).buildView(MainParts.NodeOf(MainPart.Loudspeaker));

    private void ShowItem()
    {
        if (!(isShowLaba = labaList.TryDequeue(out var line)))
        {
            Hide();
            return;
        }
        Show();
        ChatMode.Instance.setChatItem(msg, line!);
        var left = TipIcon.Width / 2 - (int)content.PrintedSize.X / 2;
        msg.Transform.LocalPosition = new(left, 0, 0);
        TipIcon.Transform.LocalPosition = new(left - TipIcon.Width / 2 - 4, 2, 0);
        WhileOpen.After(Laba_Duration, ShowItem);
    }
}
