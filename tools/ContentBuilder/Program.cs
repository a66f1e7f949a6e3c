/*
 * Picks one command by the count and wording of the arguments, and returns what that command
 * yields as the exit code of the process.
 */
using Lanternvale.ContentBuilder;

// Each list pattern fits only its exact length, and the words are matched with their case. So
// "map" with two further arguments and "map" with four are separate commands, while "map" with
// three fits neither and ends in the help text.
return args switch
{
    [] => Commands.Pack(),
    ["tree", var bundle] => Commands.PrintTree(bundle),
    ["atlas", var bundle, var picture] => Commands.SaveAtlas(bundle, picture),
    ["map", var map, var picture] => Commands.SaveMap(map, picture),
    ["map", var map, var picture, var column, var row] => Commands.SaveMap(map, picture, column, row),
    ["keys"] => Commands.CheckKeys(),
    ["new", var view] => Commands.WriteFirstTemplate(view),
    _ => Commands.Fail("""
        ContentBuilder                            packs what has changed in content/ to build/content/
        ContentBuilder tree <bundle>              prints the objects of a panel
        ContentBuilder atlas <bundle> <file.png>  writes an atlas as a picture
        ContentBuilder map <map> <file.png>       paints a map to look at while drawing it; a column and a row behind it: as the game shows it there
        ContentBuilder keys                       names the text keys that code and tables use and the language lacks
        ContentBuilder new <view>                 writes a first template with the widgets that a view class declares
        """),
};
