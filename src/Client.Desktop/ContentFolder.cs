/*
 * Gives the folder of the packed content, or throws if there is none.
 */
using Lanternvale.PracticeServer;

namespace Lanternvale.Desktop;

internal static class ContentFolder
{
    public static string Find() => GameContent.Folder ?? throw new DirectoryNotFoundException("the game's packed content is missing; ./play.sh makes it");
}
