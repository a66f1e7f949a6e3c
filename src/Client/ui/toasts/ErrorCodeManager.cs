/*
 * Sorts error codes into three reactions: code 4 opens the view for gold, code 5 asks the player a
 * question that can lead on to a guide, and any other code shows its description as an error line.
 */
using com.game.module.Goods;

namespace com.game.manager;

/// <summary>Tells the player what a reply's error code means. Where money is short, it shows how to come by some.</summary>
public static class ErrorCodeManager
{
    public const ushort ErrorCodeGold = 4, ErrorCodeNoDaim = 5;

    public static void ShowError(ushort errorCode)
    {
        switch (errorCode)
        {
            case ErrorCodeGold: GoodsGuideToGetView.Instance.OpenTheView(GoodsConst.GOLD_GOODS_ID); break;
            case ErrorCodeNoDaim: OfferDiamonds(); break;
            // A code without an entry or description is shown by its number, as in "Errorcode 77
            // is not defined".
            default: ShowError(BaseDataMgr.instance.GetErrorCodeVo(errorCode)?.desc ?? $"Errorcode {errorCode} is not defined"); break;
        }
    }

    public static void ShowError(string result) => MessageManager.ShowError(result);

    /// <summary>
    /// Gives an empty text for an unknown code, and treats 4 and 5 like the rest.
    /// </summary>
    public static string GetErrorDesc(ushort errorCode) => BaseDataMgr.instance.GetErrorCodeVo(errorCode)?.desc ?? "";

    private static void OfferDiamonds() => Lifetimes.Map.Ask(LanguageManager.GetWord("ErrorCodeManager_100"), static () =>
        {
            ViewManager.CloseAllView(force: false);
            UIGuideConst.openByUIGuideID(UIGuideConst.UI_GUIDE_CHONZHI);
        }, LanguageManager.GetWord("ErrorCodeManager_200"), null, LanguageManager.GetWord("ErrorCodeManager_300"));
}
