using System.Numerics;

namespace com.game.module.Quiz;

// The two rings on the ground, one for each answer.
public sealed partial class QuizFightView
{
    public const float Answer_R = 3.5f;
    private const float LetterHeight = 1.6f;

    [Child] private Label answer1, answer2;

    private SceneObject? item20000, item20001;

    /// <summary>The letters float over the zones.</summary>
    private bool showAnswer;

    private static SceneObject? Hero => AppMap.Instance.me?.GoBase is { IsDestroyed: false } body ? body : null;

    private bool CanTellZones => item20000.Exists && item20001.Exists && Hero != null;

    private static bool StandsIn(SceneObject? zone) => Vector3.Distance(zone!.Transform.Position, Hero!.Transform.Position) <= Answer_R;

    private static void WalkTo(SceneObject? zone)
    {
        if (Mode.followState == QuizMode.Follows) QuizControl.Instance.Send_46_5(0);
        if (zone.Exists) AutoRoad.moveTo(AppMap.Hero, zone.Transform.Position with { Y = 0 });
    }

    private void PlaceZones()
    {
        RemoveZones();
        foreach (var mark in MapParser.Instance.mapDataVo?.elements ?? [])
        {
            if (mark is { itemType: ItemTypeConstant.PLAYGROUND, id: QuizMode.ZoneA }) Load(mark, "20036", answer1, zone => item20000 = zone);
            if (mark is { itemType: ItemTypeConstant.PLAYGROUND, id: QuizMode.ZoneB }) Load(mark, "20037", answer2, zone => item20001 = zone);
        }
        WhileOpen.Every(1, LightChoice);
    }

    private void RemoveZones()
    {
        item20000?.Destroy();
        item20001?.Destroy();
    }

    private void Load(MapElementVo mark, string effect, Label letter, Action<SceneObject> keep)
    {
        var bundle = UrlUtils.GetMainEffectUrl(effect);
        WhileOpen.Load<SceneObject>(bundle, template =>
        {
            var zone = SceneObject.Copy(template);
            CommonEffectControler.DoGameObject(zone, bundle);
            zone.Name = "MapItem";
            zone.Transform.Position = new(mark.x, 0, mark.z);
            zone.SetActive(true);
            keep(zone);

            var above = new SceneObject("letter", zone).Transform;
            above.LocalPosition = new(0, LetterHeight, 0);
            var follower = letter.Object.GetOrAdd<UIFollowTarget>();
            follower.target = above;
            follower.uiCamera = Camera.ForLayer(Layers.UI);
            follower.gameCamera = Camera.Main;
            follower.handler = _ => letter.Enabled = showAnswer;
            letter.Enabled = false;
            letter.Object.SetActive(true);
        });
    }

    private void LightChoice()
    {
        if (!CanTellZones) return;
        var isInA = StandsIn(item20000);
        Light(btnA, isInA);
        Light(btnB, !isInA && StandsIn(item20001));

        static void Light(Button answer, bool isChosen) =>
            (answer.Object.Get<Sprite>("background")!.SpriteName, answer.Object.Get<Sprite>("bg")!.SpriteName) = isChosen
                ? ("diban05", "zhuangshixian5")
                : ("diban04", "xinxidi2");
    }
}
