using System.Data.Common;

namespace Brackenride.Online;

/// <summary>Runs SQL. What stands in braces travels as a parameter, never as text of the statement.</summary>
readonly struct Db(DbConnection connection, DbTransaction? transaction)
{
    /// <returns>How many rows were changed.</returns>
    public int Run(FormattableString sql)
    {
        using var command = Command(sql);
        return command.ExecuteNonQuery();
    }

    /// <summary>The first value of the first row, or the type's default when there is none.</summary>
    public T? Value<T>(FormattableString sql)
    {
        using var command = Command(sql);
        return command.ExecuteScalar() is T value ? value : default;
    }

    public List<T> Rows<T>(FormattableString sql, Func<DbDataReader, T> read)
    {
        using var command = Command(sql);
        using var reader = command.ExecuteReader();
        var rows = new List<T>();
        while (reader.Read()) rows.Add(read(reader));
        return rows;
    }

    DbCommand Command(FormattableString sql)
    {
        var command = connection.CreateCommand();
        command.Transaction = transaction;
        var names = new object[sql.ArgumentCount];
        for (var i = 0; i < names.Length; i++)
        {
            var parameter = command.CreateParameter();
            parameter.ParameterName = $"@p{i}";
            parameter.Value = sql.GetArgument(i) ?? DBNull.Value;
            command.Parameters.Add(parameter);
            names[i] = parameter.ParameterName;
        }
        command.CommandText = string.Format(sql.Format, names);
        return command;
    }
}
