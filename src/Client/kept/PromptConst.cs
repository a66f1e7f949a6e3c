/*
 * Looks its prompts up when an instance is made, so an existing instance keeps its texts if the
 * language changes later.
 */
namespace com.game.consts;

public class PromptConst
{
    public string BUY_VIGOUR_TIPS = LanguageManager.GetWord("PromptConst_100");
    public string VIGOUR_NOT_ENOUGH = LanguageManager.GetWord("PromptConst_200");
}
