using com.game.manager;
using Lanternvale.ContentBuilder.Language;

namespace Lanternvale.Tests.Model;

/// <summary>All tests speak the game's own texts: some classes keep those that they find at first use.</summary>
internal static class Language
{
    internal static void Load() => LanguageManager.SetUp(LanguageTable.Read(new(Repository.Content)).Pack());
}
