using System.Collections;
using System.Numerics;

namespace com.game.module.GoldBox;

// The gold of each opening falls into the box, one after the other; then all of it floats away.
public sealed partial class GoldBoxView
{
    private const int MostResults = 10, LuckyVoice = 11;
    private const float Beat = 0.2f, Rest = 0.4f, SlowFade = 0.8f, QuickFade = 0.3f;
    private static readonly Vector3 Landing = new(149, -84, 0), Away = new(149, 120, 0);

    [Child("gold_box/goldget")] private Label labGoldGet;
    [Child("gold_box/lbl_critical")] private Label lblCritical;
    [Child("gold_box/nr/baox")] private Transform texGoldBox;

    private readonly List<Label> goldGetLabelList = [], cirticalLabelList = [];

    private sealed record Luck(string Effect, Color Colour, string Key)
    {
        public static Luck? Of(PKeyValue result) => (GoldGetType)result.key switch
        {
            GoldGetType.LargeCrit => new("30017", ColorUtils.GetColor(253, 84, 255), "GoldBoxView_200"),
            GoldGetType.SmallCrit => new("30016", ColorUtils.GetColor(56, 148, 255), "GoldBoxView_100"),
            _ => null,
        };
    }

    private void ShowResults()
    {
        canInterrupt = false;
        ShowButtons();
        var results = Mode.GoldCritList.Take(MostResults).ToList();
        foreach (var result in results)
        {
            if (Luck.Of(result) is { } luck) Cheer(luck);
            EffectMgr.Instance.CreateUIEffect("30014", texGoldBox.Position, createdCallBack: static coins =>
            {
                coins?.Transform.LocalPosition = new(coins.Transform.LocalPosition.X, 0.3f, 0);
                coins?.SetLayer(Layers.TopUI);
            });
        }
        WhileOpen.Run(Pour(results));
        SoundMgr.Instance.PlayUIAudio(SoundId.Sound_OpenGoldBox);
        Mode.GetGoldBuyInfo();
    }

    private IEnumerator Pour(List<PKeyValue> results)
    {
        for (var i = 0; i < MostResults; i++)
        {
            if (i < results.Count) Drop(results[i]);
            yield return Wait.Seconds(Beat);
        }
        yield return Wait.Seconds(Rest);
        Release(goldGetLabelList, QuickFade);
        Release(cirticalLabelList, SlowFade);
        canInterrupt = true;
        ShowButtons();
    }

    private void Drop(PKeyValue result)
    {
        Fly(labGoldGet, goldGetLabelList, LanguageManager.GetWord("GoldBoxView.GetGold", $"{result.val}"), new(149, 100, 0), Landing, 0.5f);
        if (Luck.Of(result) is not { } luck) return;
        Cheer(luck);
        Fly(lblCritical, cirticalLabelList, Word(luck.Key), new(-171, 100, 0), Landing, 1).Color = luck.Colour;
    }

    private void Cheer(Luck luck)
    {
        SpeechMgr.Instance.PlaySpeech(LuckyVoice);
        EffectMgr.Instance.CreateUIEffect(luck.Effect, texGoldBox.Position);
    }

    /// <summary>All land on one spot, so each fades as the next comes down on it.</summary>
    private static Label Fly(Label pattern, List<Label> flown, string text, Vector3 from, Vector3 to, float seconds)
    {
        if (flown is [.., var before]) Eased(AlphaTween.Begin(before.Object, seconds, 0));
        var label = SceneObject.Copy(pattern.Object, pattern.Object.Parent).Get<Label>()!;
        label.Text = text;
        label.Transform.LocalPosition = from;
        label.Transform.LocalScale = new(1.8f);
        label.Object.SetActive(true);
        Eased(PositionTween.Begin(label.Object, seconds, to));
        Eased(ScaleTween.Begin(label.Object, seconds, Vector3.One));
        flown.Add(label);
        return label;
    }

    private static void Release(List<Label> flown, float seconds)
    {
        foreach (var label in flown)
        {
            Eased(PositionTween.Begin(label.Object, seconds, Away));
            Eased(AlphaTween.Begin(label.Object, seconds, 0)).OnEnd.Add(label.Object.Destroy, once: true);
        }
        flown.Clear();
    }

    private static TweenComponent Eased(TweenComponent tween)
    {
        tween.Easing = Easing.QuintEaseInOut;
        return tween;
    }
}
