/*
 * Keeps a flag for each guide type in LocalVarManager and holds the type of the present guide,
 * which ShowGuideArrow reads to choose its finger.
 */
namespace com.game.module.Guide;

/// <summary>The finger that shows new players where to press.</summary>
[Unbuilt]
public sealed partial class GuideView : BaseView<GuideView>
{
    public Transform? GetGuideItemTf() => null;
}

[Unbuilt]
public static partial class GuideScriptManager
{
    /// <summary>The present step cannot be passed over.</summary>
    public static bool Isforce { get; set; }

    public static void TriggerGuideForTest(int guideType) { }

    public static int curGuideType { get; set; }

    public static void BeginScript(int guideType) { }
    /// <summary>
    /// Type 12 is kept as "Guide_Flag12". SetGuideFlag builds the same key, so both must change
    /// together, and a new prefix would lose the flags already stored.
    /// </summary>
    public static bool GetGuideFlag(int guideType) => LocalVarManager.GetBool("Guide_Flag" + guideType);
    public static void SetGuideFlag(int guideType, bool value) => LocalVarManager.SetBool("Guide_Flag" + guideType, value);
    public static bool IsReadyRunScript => false;
    public static bool TriggerGuide(uint value, int triggerType) => false;
}
