/*
 * Stores authoring data and reads it back: names with numbers, typed holders that save to text
 * plus a list of scene objects, and a table of JSON rows. The holder tests hand the saved fields
 * to a fresh holder and call AfterLoad, so what it then holds can only come from those fields. The
 * table test writes its own file and offers it through a resource package.
 */
using System.Text.Json.Nodes;
using Kelvory.Engine.Scene;
using Kelvory.Game.Core.Authoring;
using Kelvory.Game.Core.Resources;

namespace Kelvory.Game.Tests.Core.Authoring;

public class AuthoringTests : LoopTest
{
    [Fact]
    public void A_dynamic_enumeration_grows_once_by_a_name_with_a_lasting_number()
    {
        var names = new DynamicEnumData();
        // The number is written out because it has to stay the same from run to run; asking twice
        // gives it twice and adds one entry.
        Assert.Equal((-468965076, -468965076), (names.Get("a"), names.Get("a")));
        Assert.Equal(["None", "a"], names.KeyToList());
        // An unknown number gives index 0, the place of "None", and an empty name.
        Assert.Equal((1, 0, ""), (names.GetIndex(-468965076), names.GetIndex(5), names.Get(5)));
    }

    [Fact]
    public void A_holder_brings_back_records_lists_holders_and_objects_of_the_scene()
    {
        var target = new SceneObject("target");
        var holder = new Generic<Order> { value = new() { Days = [DayOfWeek.Friday], Target = target } };
        holder.value!.Note.value = 1.5;
        holder.BeforeSave();

        // BeforeSave must have run by now, since it fills the two fields copied here. Target comes
        // back as the same scene object, not as a copy.
        var loaded = new Generic<Order> { saveData = holder.saveData, saveObjects = holder.saveObjects };
        loaded.AfterLoad();
        Assert.Equal([DayOfWeek.Friday], loaded.value!.Days);
        Assert.Equal((target, 1.5), (loaded.value.Target, loaded.value.Note.value));
        // After the change of type the holder gives the default of int and no longer the order.
        loaded.BaseType = typeof(int);
        Assert.Equal(0, loaded.Value);
    }

    [Fact]
    public void A_stored_name_makes_no_object_of_an_unknown_type()
    {
        var holder = new Generic<object>
        {
            saveData = """{"ClassTypePropety":"System.Private.CoreLib&System.Exception","value":{}}""",
        };
        holder.AfterLoad();
        Assert.Null(holder.Value);
    }

    [Fact]
    public void A_JSON_table_skips_comments_and_stops_at_a_row_that_fails()
    {
        var folder = Directory.CreateTempSubdirectory();
        // Of these rows the first is kept, "#b" is skipped as a comment, and the repeated key "a"
        // fails, so "Clay" is not reached.
        File.WriteAllText(
            Path.Combine(folder.FullName, "towns"),
            """[{"id":"a","name":"Ash"},{"id":"#b"},{"id":"a","name":"Again"},{"id":"c","name":"Clay"}]""");
        // The package must be added before the table is read, because the table's file is found
        // through it.
        ResManager.AddPackage(new OfflinePackageResources(folder.FullName + "/", "test"));
        Assert.Equal(["Ash"], Towns.It.GetAllData());
        folder.Delete(recursive: true);
        ExpectError("\"Again\"} 出现错误 ");
    }

    [Serializable]
    private sealed class Order
    {
        public List<DayOfWeek> Days = [];
        public SceneObject? Target;
        public Generic<object> Note = new();
    }

    private sealed class Towns : BConfig<Towns, string>
    {
        protected override string ExcelName() => "towns";

        protected override string Key() => "id";

        protected override string StringToData(JsonObject row) => (string)row["name"]!;
    }
}
