using System.Numerics;

namespace com.game.module.marry;

// The ceremony's story, and the fireworks. Places are tiles of the wedding's map.
public sealed partial class MarryMode
{
    private const string Rocket = "20078";
    private const float GuestsFace = -45;

    private static readonly (int X, int Y)[] playerPoint =
    [
        (45, 41), (47, 41), (49, 41), (51, 41), (53, 41), (48, 37), (50, 37), (46, 37), (52, 37), (54, 37), (45, 52),
        (47, 52), (46, 52), (55, 41), (56, 37), (23, 17), (22, 11), (26, 15), (24, 11), (26, 14), (23, 14),
    ];

    /// <summary>By the wedding's grade.</summary>
    private static readonly (int X, int Y)[] playerAPoint = [(32, 45), (64, 45), (64, 45)], playerBPoint = [(32, 49), (64, 49), (64, 49)];

    private static readonly (int X, int Y, float Delay)[] firePoints =
    [
        (56, 43, 0), (53, 40, 0.2f), (53, 46, 0.2f), (48, 43, 0.4f), (45, 43, 0.4f), (42, 40, 0.6f), (42, 46, 0.6f), (39, 40, 0.8f), (39, 46, 0.8f), (35, 43, 1),
    ];

    public bool onMarryStory { get; set; }

    /// <summary>While the story plays, nobody's moves count.</summary>
    public static bool IsOnMarryStroy => Existing is { onMarryStory: true } && MapParser.Instance.IsMarryMap;

    /// <summary>The story needs this player: the scene leaves it as it is.</summary>
    public bool IsMarryPlayer(ulong id) => IsOnMarryStroy && (id == MarryIdA || id == MarryIdB);

    public void MarryStart()
    {
        onMarryStory = true;
        SetAllPlayer(false);
        ViewManager.CloseAllView(false);
        ChatView.Existing?.CloseView();
        StoryMode.Instance.SetSpecialRole("A", MarryIdA);
        StoryMode.Instance.SetSpecialRole("B", MarryIdB);
        if (!StoryControl.Instance.MarryStart(EndStory) && onMarryStory) EndStory();
    }

    /// <summary>Puts everybody in place, whatever the flag. In a crowd the spots are used again.</summary>
    public void SetAllPlayer(bool bVisible)
    {
        var grade = MarryWeddingStateMsg?.orderType is >= 1 and <= 3 and var type ? type - 1 : 0;
        var bystanders = 0;
        foreach (var player in AppMap.Instance.playerList.ToArray())
        {
            if (player is not { Vo: PlayerVo { Id: var id }, Controller: ActionControler controller }) continue;
            controller.StopWalk(true);
            var (x, y) = id == MarryIdA ? playerAPoint[grade] : id == MarryIdB ? playerBPoint[grade] : playerPoint[bystanders++ % playerPoint.Length];
            player.Pos(TileConstant.ToWorld(x), TileConstant.ToWorld(y));
            if (id != MarryIdA && id != MarryIdB) controller.Transform.LocalEuler = new(0, GuestsFace, 0);
        }
    }

    public void UseFireworks()
    {
        foreach (var (x, y, delay) in firePoints)
            Timers.After(delay, () => EffectMgr.Instance.CreateMainEffect(Rocket, new Vector3(TileConstant.ToWorld(x), 0, TileConstant.ToWorld(y))));
    }

    private void EndStory()
    {
        onMarryStory = false;
        MainView.Instance.OpenView();
    }
}
